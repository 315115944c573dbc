/// <summary>Which units something is for, as its record says: a buff, an action, a shot or a card.</summary>
internal readonly record struct UnitSearch(
    string TargetType, List<UnitTagFVO>? Tags, string AttributeType, string Condition, string NumberType, long NumberSN, int Most,
    int GroupId, int BuffId, string BuffJudge, int BuffLevel, string Stance, string Position, bool IsAimSelf, string TagType = "Or")
{
    /// <summary>The sides that are searched, as the owner sees them.</summary>
    public int Mask(Unit owner) => TargetFilter.CountMask(TargetType, owner) ?? 0;

    /// <summary>Fills a list with those in a rectangle who fit.</summary>
    /// <param name="isSeen">Leaves out those of other sides whom nobody sees.</param>
    /// <param name="isForced">Finds also those whom nobody can hit.</param>
    public void Find(
        List<Unit> found, long xSN, long ySN, long halfWidthSN, long halfHeightSN, Unit owner, Unit? holder, bool isRandom = false, bool isSeen = false, bool isForced = false) =>
        Choose(
            TargetFilter.FindCandidates(Partner.Manager<HitTestManager>(), TargetType, Mask(owner), xSN, ySN, halfWidthSN, halfHeightSN, owner, holder, isSeen, isForced),
            found, xSN, owner, isRandom);

    /// <summary>Fills a list with those around a holder who fit; without a radius there is nobody.</summary>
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

/// <summary>The record of a buff that looks for units.</summary>
public class UnitSearchCA : BuffRecordDataBaseCA
{
    /// <summary>The name of an <see cref="Enum_Unit.TargetType"/>.</summary>
    public string targetType = nameof(Enum_Unit.TargetType.Ally);

    /// <summary>Each found unit has one of these.</summary>
    public List<UnitTagFVO> targetTagList = [];

    public long halfHeight_SN = TargetFilter.AroundHalfHeightSN;
    public long halfWidth_SN;

    /// <summary>The name of an <see cref="Enum_Unit.AttributeType"/>.</summary>
    public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);

    /// <summary>The name of an <see cref="Enum_Buff.Condition"/>.</summary>
    public string condition = nameof(Enum_Buff.Condition.Max);

    /// <summary>The name of an <see cref="Enum_Unit.AttributeNumType"/>.</summary>
    public string numberType = nameof(Enum_Unit.AttributeNumType.Number);

    public long number_SN;

    /// <summary>How many at most; 0 for all.</summary>
    public int targetCount;

    /// <summary>Only units with a buff of this group, and then no other buff is asked for.</summary>
    public FactoryOrder filterBuffTypeFO = new();

    public FactoryOrder filterBuffFO = new();

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string filterBuffJudgeType = nameof(Enum_Buff.JudgeType.Greater);

    public int filterBuffLevel;

    /// <summary>The name of an <see cref="Enum_Unit.Stance"/>.</summary>
    public string filterStance = nameof(Enum_Unit.Stance.DeafaultStance);

    /// <summary>The name of an <see cref="Enum_Unit.Position"/>.</summary>
    public string filterPosition = nameof(Enum_Unit.Position.DefaultPos);

    /// <summary>Only units that aim at the buff's owner.</summary>
    public bool isAimSelf;

    internal UnitSearch Search => new(
        targetType, targetTagList, attributeType, condition, numberType, number_SN, targetCount, filterBuffTypeFO.id, filterBuffFO.id, filterBuffJudgeType, filterBuffLevel,
        filterStance, filterPosition, isAimSelf);
}
