/// <summary>Periodically gives a buff to the units around its holder.</summary>
public class BuffHalo(BuffHaloCA ca) : BuffSustain(ca)
{
    /// <summary>
    /// One list serves every pulse; FindAround receives it to fill, and Update then walks through
    /// it.
    /// </summary>
    private readonly List<Unit> _targetList = [];

    private int _intervalFrame;

    public new BuffHaloCA ca => (BuffHaloCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        // Starts the count afresh, so the first pulse comes after a full wait and not at once.
        _intervalFrame = 0;
    }

    public override void Update()
    {
        base.Update();
        // Counts first and compares afterwards, so an interval of 30 gives a pulse on every 31st
        // update, and 0 gives one on each update.
        if (++_intervalFrame <= ca.intervalFrame)
            return;
        // Reset before the checks below, so a pulse that fails them is lost and the next try comes
        // a full interval later.
        _intervalFrame = 0;
        if (target is not Unit unit || owner is null || ca.buffId.id < 1)
            return;
        // The search is centred on the holder, while the owner, who may be another unit, is passed
        // along separately.
        ca.Search.FindAround(_targetList, unit, ca.radius_SN, owner);
        foreach (var found in _targetList)
        {
            // Produces a new buff for each unit found, with the aura's own snapshot, action and
            // origin passed on.
            var next = _buffFactory.Produce(ca.buffId.id, unit, snapshot, action, found, positionSN, isSkill, from, fromUnitSID);
            // Damage from an aura is marked as periodic, and this has to happen before Give hands
            // it to the unit.
            if (next is BuffDamage damage)
                damage.isDotUpdate = true;
            Give(next, found);
        }
    }
}

/// <summary>The record of an aura.</summary>
public class BuffHaloCA : BuffSustainCA
{
    [Choice<Enum_Unit.TargetType>("目标类型")] public string targetType = nameof(Enum_Unit.TargetType.Ally);

    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [References<TagFactory>("标签列表", "标签", Columns = "tagId")] public List<UnitTagFVO> targetTagList = [];

    /// <summary>
    /// Has no label of its own, unlike the fields around it, and takes its starting value from
    /// TargetFilter.
    /// </summary>
    [RegisteredByScripts] public long halfHeight_SN = TargetFilter.AroundHalfHeightSN;
    [Choice<Enum_Unit.AttributeType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Buff.Condition>("条件")] public string condition = nameof(Enum_Buff.Condition.Max);
    [Choice<Enum_Unit.AttributeNumType>("数值类型")] public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("数值")] public long number_SN;
    [Property("目标数量")] public int targetCount;
    /// <summary>
    /// By its label, a buff type filled in here makes the filter by single buff below ineffective.
    /// </summary>
    [Reference<BuffTypeFactory>("筛选目标buff类型|填写后Buff筛选失效")] public FactoryOrder filterBuffTypeFO = new();
    [Reference<BuffFactory>("筛选目标buff")] public FactoryOrder filterBuffFO = new();
    [Choice<Enum_Buff.JudgeType>("Buff筛选条件")] public string filterBuffJudgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("Buff层数")] public int filterBuffLevel;
    [Choice<Enum_Unit.Stance>("筛选站位")] public string filterStance = nameof(Enum_Unit.Stance.DeafaultStance);
    [Choice<Enum_Unit.Position>("筛选位置")] public string filterPosition = nameof(Enum_Unit.Position.DefaultPos);
    [Property("以自己为目标")] public bool isAimSelf;
    /// <summary>
    /// Not read by Search or Update; the reach of the aura comes from radius_SN.
    /// </summary>
    [Obsolete, Property("半宽")] public long halfWidth_SN;
    [Property("检索半径")] public long radius_SN;

    [Property("间隔帧数")] public int intervalFrame;

    [Reference<BuffFactory>("添加buff")] public FactoryOrder buffId = new();

    /// <summary>
    /// Builds a new search from the record on each read. The arguments go by position and several
    /// neighbours share a type, so a swapped pair would still compile. The radius is not part of
    /// it; Update passes that to FindAround.
    /// </summary>
    internal UnitSearch Search => new(
        targetType, targetTagList, attributeType, condition, numberType, number_SN, targetCount, filterBuffTypeFO.id, filterBuffFO.id, filterBuffJudgeType, filterBuffLevel,
        filterStance, filterPosition, isAimSelf);
}
