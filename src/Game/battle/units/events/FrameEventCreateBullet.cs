/// <summary>Fires a bullet at each selected target.</summary>
public class FrameEventCreateBullet(FrameEventCreateBulletCA ca) : FrameEventTargeted(ca)
{
    private static BulletFactory Bullets => Partner.Factory<BulletFactory>();
    private static HitTestManager HitTests => Partner.Manager<HitTestManager>();
    private static UnitManager Units => Partner.Manager<UnitManager>();
    private static LevelManager Levels => Partner.Manager<LevelManager>();

    private readonly List<Unit> _targetList = [];

    private int _targetMask;

    public new FrameEventCreateBulletCA ca => (FrameEventCreateBulletCA)base.ca;

    public override void Excute(Snapshot snapshot, long xSN, long y_SN, long z_SN)
    {
        base.Excute(snapshot, xSN, y_SN, z_SN);
        _targetMask = snapshot.targetMask;
        var list = ca.isUseTargetFilter ? FilterTargets(snapshot) : snapshot.targetList;
        if (ca.targetType == nameof(Enum_Unit.CreateBulletTargetType.FixedPosition))
            CreateBullet(null, Levels.GetFightAreaCenterX_SN() + ca.offSetX_SN, 0, ca.offSetZ_SN, _targetMask);
        else
            UseTargets(ca.targetType, list);
    }

    /// <summary>Fires one bullet. Most kinds need a target unit.</summary>
    public virtual void CreateBullet(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask)
    {
        var id = owner?.GetViewExchangeBullet(ca.bulletId.id) ?? ca.bulletId.id;
        if (target is null && Bullets.GetCA<BulletBaseCA>(id)!.mod is not ("冲击波" or "抛物线" or "地面直线弹" or "悬浮" or "UI动画"))
            return;
        var bullet = (BulletBase)Bullets.Produce(id)!;
        bullet.isSkill = isSkill;
        bullet.SetOwner(owner);
        bullet.action = action;
        // Slightly in front of the owner, so that it is drawn over it.
        bullet.SetPositionSN(_x_SN, _y_SN, _z_SN + 10);
        bullet.SetSnapshot(snapshot!);
        bullet.SetTarget(target, targetXSN, targetYSN, targetZSN, targetMask);
        bullet.buffId = ca.buffId.id;
        RecordSkillFindTimesAndTargets(true);
    }

    protected override void Use(Unit? target) => CreateBullet(target, snapshot!.targetX_SN, snapshot.targetY_SN, snapshot.targetZ_SN, _targetMask);

    private List<Unit> FilterTargets(Snapshot snapshot)
    {
        _targetMask = TargetFilter.CountMask(ca.targetFilterType, owner!) ?? _targetMask;
        var candidates = TargetFilter.FindCandidates(
            HitTests, ca.targetFilterType, _targetMask, snapshot.targetX_SN, snapshot.targetY_SN, ca.halfWidth_SN, ca.halfHeight_SN, owner!, snapshot.target);
        Units.Choose(ca.Search, candidates, _targetList, _x_SN, owner, false);
        return _targetList;
    }
}

/// <summary>The record of a shot: the bullet, and its targets.</summary>
public class FrameEventCreateBulletCA : FrameEventCA
{
    [Reference<BulletFactory>("子弹")] public FactoryOrder bulletId = new();
    [Choice<Enum_Unit.CreateBulletTargetType>("目标类型")] public string targetType = nameof(Enum_Unit.CreateBulletTargetType.CurrentTarget);

    [Heading("固定位置子弹设置")]
    [Property("X轴偏移|基于当前战场中心")] public long offSetX_SN;

    [Property("Z轴偏移|基于当前战场中心")] public long offSetZ_SN;

    [Heading("目标类型相关")]
    [Property("启用目标筛选")] public bool isUseTargetFilter;

    [Choice<Enum_Unit.TargetType>("目标类型")] public string targetFilterType = nameof(Enum_Unit.TargetType.Ally);
    [References<TagFactory>("筛选标签", "目标标签")] public List<UnitTagFVO> targetTagList = [];
    [Obsolete, Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [Property("1/2宽度")] public long halfWidth_SN;
    [Choice<Enum_Unit.AttributeType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Buff.Condition>("条件")] public string condition = nameof(Enum_Buff.Condition.Max);
    [Choice<Enum_Unit.AttributeNumType>("数值类型")] public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("数值")] public long number_SN;
    [Reference<BuffTypeFactory>("筛选目标buff类型|不填不启用Buff类型筛选，启用类型筛选Buff筛选失效")] public FactoryOrder buffTypeFO = new();
    [Reference<BuffFactory>("筛选目标buff|不填不启用Buff筛选")] public FactoryOrder buffFO = new();
    [Choice<Enum_Buff.JudgeType>("Buff筛选条件")] public string buffJudgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("Buff层数")] public int buffLevel;
    [Choice<Enum_Unit.Stance>("筛选站位")] public string filterStance = nameof(Enum_Unit.Stance.DeafaultStance);
    [Choice<Enum_Unit.Position>("筛选位置")] public string filterPosition = nameof(Enum_Unit.Position.DefaultPos);
    [Property("以自己为目标")] public bool isAimSelf;

    [Property("目标数量")]
    [Heading("end")]
    public int targetCount;

    [RegisteredByScripts] public long halfHeight_SN = 100000;

    internal UnitSearch Search => new(
        targetFilterType, targetTagList, attributeType, condition, numberType, number_SN, targetCount, buffTypeFO.id, buffFO.id, buffJudgeType, buffLevel, filterStance, filterPosition, isAimSelf);
}
