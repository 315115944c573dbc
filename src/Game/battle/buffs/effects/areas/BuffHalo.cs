/// <summary>Gives a buff to all around its holder, again and again.</summary>
public class BuffHalo(BuffHaloCA ca) : BuffSustain(ca)
{
    private readonly List<Unit> _targetList = [];

    private int _intervalFrame;

    public new BuffHaloCA ca => (BuffHaloCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _intervalFrame = 0;
    }

    public override void Update()
    {
        base.Update();
        if (++_intervalFrame <= ca.intervalFrame)
            return;
        _intervalFrame = 0;
        if (target is not Unit unit || owner is null || ca.buffId.id < 1)
            return;
        ca.Search.FindAround(_targetList, unit, ca.radius_SN, owner);
        foreach (var found in _targetList)
        {
            var next = _buffFactory.Produce(ca.buffId.id, unit, snapshot, action, found, positionSN, isSkill, from, fromUnitSID);
            if (next is BuffDamage damage)
                damage.isDotUpdate = true;
            Give(next, found);
        }
    }
}

/// <summary>The record of an aura.</summary>
public class BuffHaloCA : BuffSustainCA
{
    public string targetType = nameof(Enum_Unit.TargetType.Ally);
    public List<UnitTagFVO> targetTagList = [];
    public long halfHeight_SN = TargetFilter.AroundHalfHeightSN;
    public long halfWidth_SN;
    public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    public string condition = nameof(Enum_Buff.Condition.Max);
    public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    public long number_SN;
    public int targetCount;
    public FactoryOrder filterBuffTypeFO = new();
    public FactoryOrder filterBuffFO = new();
    public string filterBuffJudgeType = nameof(Enum_Buff.JudgeType.Greater);
    public int filterBuffLevel;
    public string filterStance = nameof(Enum_Unit.Stance.DeafaultStance);
    public string filterPosition = nameof(Enum_Unit.Position.DefaultPos);
    public bool isAimSelf;
    [Property("检索半径")] public long radius_SN;

    /// <summary>Frames from one time to the next.</summary>
    [Property("间隔帧数")] public int intervalFrame;

    [Reference<BuffFactory>("添加buff")] public FactoryOrder buffId = new();

    internal UnitSearch Search => new(
        targetType, targetTagList, attributeType, condition, numberType, number_SN, targetCount, filterBuffTypeFO.id, filterBuffFO.id, filterBuffJudgeType, filterBuffLevel,
        filterStance, filterPosition, isAimSelf);

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
