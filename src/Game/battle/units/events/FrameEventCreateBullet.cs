/// <summary>Sends a bullet to each chosen target.</summary>
public class FrameEventCreateBullet(FrameEventCreateBulletCA ca) : FrameEventTargeted(ca)
{
    private readonly List<Unit> _targetList = [];
    private BulletFactory _bulletFactory = null!;
    private HitTestManager _hitTestManager = null!;
    private UnitManager _unitManager = null!;
    private LevelManager _levelManager = null!;
    private int targetMask;

    public new FrameEventCreateBulletCA ca => (FrameEventCreateBulletCA)base.ca;

    public override void Init()
    {
        base.Init();
        _bulletFactory = Partner.Factory<BulletFactory>();
        _hitTestManager = Partner.Manager<HitTestManager>();
        _unitManager = Partner.Manager<UnitManager>();
        _levelManager = Partner.Manager<LevelManager>();
    }

    public override void Excute(Snapshot snapshot, long xSN, long y_SN, long z_SN)
    {
        base.Excute(snapshot, xSN, y_SN, z_SN);
        targetMask = snapshot.targetMask;
        var list = ca.isUseTargetFilter ? FilterTargets(snapshot) : snapshot.targetList;
        if (ca.targetType == nameof(Enum_Unit.CreateBulletTargetType.FixedPosition))
            CreateBullet(null, _levelManager.GetFightAreaCenterX_SN() + ca.offSetX_SN, 0, ca.offSetZ_SN, targetMask);
        else
            UseTargets(ca.targetType, list);
    }

    /// <summary>Sends one bullet. Most kinds need a unit to fly to.</summary>
    public virtual void CreateBullet(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask)
    {
        var id = owner?.GetViewExchangeBullet(ca.bulletId.id) ?? ca.bulletId.id;
        if (target is null && _bulletFactory.GetCA<BulletBaseCA>(id)!.mod is not ("冲击波" or "抛物线" or "地面直线弹" or "悬浮" or "UI动画"))
            return;
        var bullet = (BulletBase)_bulletFactory.Produce(id)!;
        bullet.isSkill = isSkill;
        bullet.SetOwner(owner);
        bullet.action = action;
        // A little in front, so that it is drawn over whoever shoots.
        bullet.SetPositionSN(_x_SN, _y_SN, _z_SN + 10);
        bullet.SetSnapshot(snapshot!);
        bullet.SetTarget(target, targetXSN, targetYSN, targetZSN, targetMask);
        bullet.buffId = ca.buffId.id;
        RecordSkillFindTimesAndTargets(true);
    }

    protected override void Use(Unit? target) => CreateBullet(target, snapshot!.targetX_SN, snapshot.targetY_SN, snapshot.targetZ_SN, targetMask);

    private List<Unit> FilterTargets(Snapshot snapshot)
    {
        targetMask = TargetFilter.CountMask(ca.targetFilterType, owner!) ?? targetMask;
        var candidates = TargetFilter.FindCandidates(
            _hitTestManager, ca.targetFilterType, targetMask, snapshot.targetX_SN, snapshot.targetY_SN, ca.halfWidth_SN, ca.halfHeight_SN, owner!, snapshot.target);
        _unitManager.GetTargetList(
            candidates, _targetList, ca.targetCount, ca.condition, ca.attributeType, ca.numberType, ca.number_SN, ca.targetTagList,
            ca.buffFO.id, ca.buffJudgeType, ca.buffLevel, ca.buffTypeFO.id, ca.filterStance, ca.filterPosition, _x_SN, owner, ca.isAimSelf, false, "Or");
        return _targetList;
    }
}

/// <summary>The record of a shot: the bullet, and whom it is for.</summary>
public class FrameEventCreateBulletCA : FrameEventCA
{
    public FactoryOrder bulletId = new();
    public string targetType = "";
    public long offSetX_SN;
    public long offSetZ_SN;
    public bool isUseTargetFilter;
    public string targetFilterType = "";
    public List<UnitTagFVO> targetTagList = [];
    public string tagType = "";
    public long halfHeight_SN = 100000;
    public long halfWidth_SN;
    public string attributeType = "";
    public string condition = "";
    public string numberType = "";
    public long number_SN;
    public FactoryOrder buffFO = new();
    public string buffJudgeType = "";
    public int buffLevel;
    public FactoryOrder buffTypeFO = new();
    public string filterStance = "";
    public string filterPosition = "";
    public bool isAimSelf;
    public int targetCount;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(bulletId);
    }
}
