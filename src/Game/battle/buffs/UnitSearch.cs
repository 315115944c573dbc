/// <summary>The criteria by which a buff, an action, a shot or a card selects units.</summary>
/// <remarks>
/// <see cref="UnitActionCA"/>, <see cref="CardNoActionCA"/> and <see cref="FrameEventCreateBulletCA"/> repeat the fields for it instead
/// of sharing them, since other programs access them through these classes.
/// </remarks>
internal readonly record struct UnitSearch(
    string TargetType, List<UnitTagFVO>? Tags, string AttributeType, string Condition, string NumberType, long NumberSN, int Most,
    int GroupId, int BuffId, string BuffJudge, int BuffLevel, string Stance, string Position, bool IsAimSelf, string TagType = "Or")
{
    /// <summary>The mask of the sides to search, relative to the owner's.</summary>
    public int Mask(Unit owner) => TargetFilter.CountMask(TargetType, owner) ?? 0;

    /// <summary>Fills a list with the matching units in a rectangle.</summary>
    /// <param name="isSeen">Leaves out invisible units of other sides.</param>
    /// <param name="isForced">Includes units that can't be hit.</param>
    public void Find(
        List<Unit> found, long xSN, long ySN, long halfWidthSN, long halfHeightSN, Unit owner, Unit? holder, bool isRandom = false, bool isSeen = false, bool isForced = false) =>
        Choose(
            TargetFilter.FindCandidates(Partner.Manager<HitTestManager>(), TargetType, Mask(owner), xSN, ySN, halfWidthSN, halfHeightSN, owner, holder, isSeen, isForced),
            found, xSN, owner, isRandom);

    /// <summary>Fills a list with the matching units around a holder; without a radius it stays empty.</summary>
    public void FindAround(List<Unit> found, Unit holder, long radiusSN, Unit owner, bool isRandom = false, bool isForced = false)
    {
        found.Clear();
        var centre = holder.GetUnitOffsetPosition();
        if (radiusSN > 0)
            Find(found, centre.x_SN, centre.y_SN, radiusSN, TargetFilter.AroundHalfHeightSN, owner, holder, isRandom, isForced: isForced);
    }

    public void Choose(List<Unit> candidates, List<Unit> found, long xSN, Unit owner, bool isRandom) =>
        Partner.Manager<UnitManager>().Choose(this, candidates, found, xSN, owner, isRandom);
}

/// <summary>The record of a buff that searches for units.</summary>
public class UnitSearchCA : BuffRecordDataBaseCA
{
    [Choice<Enum_Unit.TargetType>("目标类型")] public string targetType = nameof(Enum_Unit.TargetType.Ally);

    /// <summary>Each found unit has at least one of these tags.</summary>
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [References<TagFactory>("标签列表", "标签", Columns = "tagId")] public List<UnitTagFVO> targetTagList = [];

    [RegisteredByScripts] public long halfHeight_SN = TargetFilter.AroundHalfHeightSN;
    [Choice<Enum_Unit.AttributeType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Buff.Condition>("条件")] public string condition = nameof(Enum_Buff.Condition.Max);
    [Choice<Enum_Unit.AttributeNumType>("数值类型")] public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("数值")] public long number_SN;

    /// <summary>The maximum number of units; 0 for all.</summary>
    [Property("目标数量", For = BuffFactory.Find)] public int targetCount;

    /// <summary>Only units with a buff of this group; the filter by buff is then ignored.</summary>
    [Reference<BuffTypeFactory>("筛选目标buff类型|填写后Buff筛选失效")] public FactoryOrder filterBuffTypeFO = new();

    [Reference<BuffFactory>("筛选目标buff")] public FactoryOrder filterBuffFO = new();
    [Choice<Enum_Buff.JudgeType>("Buff筛选条件")] public string filterBuffJudgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("Buff层数")] public int filterBuffLevel;
    [Choice<Enum_Unit.Stance>("筛选站位")] public string filterStance = nameof(Enum_Unit.Stance.DeafaultStance);
    [Choice<Enum_Unit.Position>("筛选位置")] public string filterPosition = nameof(Enum_Unit.Position.DefaultPos);

    /// <summary>Only units that aim at the buff's owner.</summary>
    [Property("以自己为目标")] public bool isAimSelf;

    [Property("半宽", For = BuffFactory.Find)]
    [Property("半宽|由检索半径决定", For = BuffFactory.CountUnits, After = nameof(targetTagList))]
    public long halfWidth_SN;

    internal UnitSearch Search => new(
        targetType, targetTagList, attributeType, condition, numberType, number_SN, targetCount, filterBuffTypeFO.id, filterBuffFO.id, filterBuffJudgeType, filterBuffLevel,
        filterStance, filterPosition, isAimSelf);
}
