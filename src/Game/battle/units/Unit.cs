/// <summary>A fighter: one of the crew, a foe or a summoned helper.</summary>
public partial class Unit(UnitCA ca) : Product(ca), IBuffSystem
{
    private static DataManager Data => Partner.Manager<DataManager>();
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private static LevelManager Levels => Partner.Manager<LevelManager>();
    private static UnitManager Units => Partner.Manager<UnitManager>();
    private static EventManager Events => Partner.Manager<EventManager>();
    private static UnitFactory UnitFactory => Partner.Factory<UnitFactory>();
    private static UnitActionFactory Actions => Partner.Factory<UnitActionFactory>();
    private static ControllerFactory Controllers => Partner.Factory<ControllerFactory>();
    private protected static BuffFactory Buffs => Partner.Factory<BuffFactory>();
    private protected static SkillFactory Skills => Partner.Factory<SkillFactory>();
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();

    private static int _nextSid = 1;

    public int lv;

    /// <summary>Unique to each unit, since units aren't pooled.</summary>
    public int sid;

    public int auto_id;

    /// <summary>The unit's replay data.</summary>
    public Replay.UnitInfo fromUnitInfo;

    public long levelAtkRateSN;
    public long levelDefRateSN;
    public long levelHpRateSN;

    /// <summary>Other sides don't target the unit.</summary>
    public bool isInvisible;

    /// <summary>Other sides can neither target nor hit the unit.</summary>
    public bool isCantBeHit;

    /// <summary>Allies don't target the unit; area effects still hit it.</summary>
    public bool isImmuneAlly;

    /// <summary>Enemies don't target the unit; area effects still hit it.</summary>
    public bool isImmuneEnemy;

    public AIController? controller;
    public List<BulletControllerBase>? bulletControllerList;
    public TeamData? teamData;

    /// <summary>The bit of the unit's side.</summary>
    public int selfMask;

    /// <summary>The bits of the sides that the unit may hit.</summary>
    public int hitMask;

    public bool isAlive;

    /// <summary>The living helpers that the unit has summoned.</summary>
    public List<Summon> summonList = null!;

    private static readonly string[] AttributeNames = Enum.GetNames<Enum_Unit.AttributeType>();

    private ReferenceCounter _refCounter = null!;
    private Enum_Unit.Side _side;
    private bool _isDeadHandled;
    private bool _isEnd;

    public new UnitCA ca => (UnitCA)base.ca;

    public Property property { get; private set; } = null!;

    public BuffSystem buffSystem { get; private set; } = null!;

    /// <summary>The dead unit has finished its last action.</summary>
    public bool isReady2Recycle { get; private set; }

    /// <summary>The side, which determines the unit's enemies and its team.</summary>
    public Enum_Unit.Side Side
    {
        get => _side;
        set
        {
            _side = value;
            if (value is Enum_Unit.Side.Team1 or Enum_Unit.Side.Team2 or Enum_Unit.Side.Team3)
            {
                selfMask = 1 << ((int)value - 1);
                hitMask = (int)Enum_Unit.HitMask.Every - selfMask;
            }
            property.snapshot.targetMask = hitMask;
            teamData = Battle.GetTeamData((int)value);
        }
    }

    private BattleConfigCA BattleConfig => Data.battleConfig!.ca;

    public override void Init()
    {
        base.Init();
        sid = _nextSid++;
        property = new Property();
        property.AddTypes(AttributeNames);
        summonList = [];
        buffSystem = new BuffSystem(this);
        _refCounter = new ReferenceCounter(RecycleUnheld);
    }

    public override void InitParams()
    {
        base.InitParams();
        _isEnd = false;
        lv = 1;
        skinId = lastActionId = -1;
        // The first action starts here, before the attributes are set.
        SetController((AIController)Controllers.Produce(ca.controllerId.id)!);
        MakeBulletControllers();
        OEF.Instance.Add(this, Update);
        ResetPlace();
        isAlive = true;
        _isDeadHandled = isReady2Recycle = false;
        ResetNumbers();
        viewStatus = Enum_Unit.ViewStatus.Normal;
        levelAtkRateSN = levelDefRateSN = levelHpRateSN = SafeMath.safeNumberTime;
        isInvisible = false;
        isCantBeHit = ca.isCantBeHit;
        isImmuneAlly = ca.isImmuneAlly;
        isImmuneEnemy = ca.isImmuneEnemy;
        teamData = null;
        ForgetPolymorph();
        ChangeView(ca.viewId.id);
    }

    public override void RecyclePrivate()
    {
        OEF.Instance.Remove(this);
        // Recycled first, so that the controller doesn't start another action when the running one is stopped.
        controller?.Recycle();
        controller = null;
        currentAction?.Stop();
        currentAction = null;
        bulletControllerList = null;
        teamData = null;
        Units.UnregUnit(this);
        ReleasePresentation();
        summonList.Clear();
        buffSystem.Clear();
        view?.Recycle();
        view = null;
        _viewCA = null;
        ForgetPolymorph();
        skinId = lastActionId = -1;
        base.RecyclePrivate();
    }

    /// <summary>A unit is recycled only when no buff or bullet refers to it any more.</summary>
    public override void AddRecycleList()
    {
        _isEnd = true;
        if (_refCounter.GetRefCount() == 0)
            base.AddRecycleList();
    }

    public override void Destroy()
    {
        _refCounter.Destroy();
        OEF.Instance.Remove(this);
        view?.Recycle();
        view = null;
        controller?.Recycle();
        controller = null;
        property.Destroy();
        buffSystem.Destroy();
        bulletControllerList = null;
        base.Destroy();
    }

    /// <summary>Sets the unit's main controller and starts the standing action. The new controller takes over the order of the one that it replaces.</summary>
    public void SetController(AIController controller)
    {
        var replaced = this.controller;
        this.controller = controller;
        controller.SetOwner(this);
        controller.isMainController = true;
        ChangeAction(Enum_Unit.BaseAction.Stand, true);
        if (Battle.currentState == BattleControlManager.State.Fight)
            controller.ShowUp();
        if (replaced is null)
            return;
        controller.SetTeamDisSN(replaced.teamDis_SN);
        controller.SetOrder(replaced.currentOrder, replaced.currentOrderParam1_SN, replaced.currentOrderParam2_SN);
        replaced.Recycle();
    }

    /// <summary>Adds a reference, which keeps a dead unit from being recycled.</summary>
    public void AddRef(object holder) => _refCounter.AddRef(holder);

    public void RemoveRef(object holder) => _refCounter.RemoveRef(holder);

    public int GetTeamNO() => (int)_side;

    public bool IsFreezed() => IsHeldBy("Freeze");

    public bool IsStun() => IsHeldBy("Stun");

    public bool IsVisible() => controller?.isVisible ?? true;

    // On the way to the next fight nothing holds a unit back, since the crew waits until each has arrived.
    private bool IsHeldBy(string effectType) =>
        Holds(effectType) && (Battle.currentState == BattleControlManager.State.Fight || controller is not { isArriveOrderDest: false });

    private void MakeBulletControllers()
    {
        if (ca.bulletControllerList.Count == 0)
            return;
        var factory = Partner.Factory<BulletControllerFactory>();
        bulletControllerList = [];
        foreach (var row in ca.bulletControllerList)
        {
            var bullets = (BulletControllerBase)factory.Produce(row.controllerId.id)!;
            bullets.owner = this;
            bulletControllerList.Add(bullets);
        }
    }

    private void ResetNumbers()
    {
        property.InitParams();
        SetNumber("HpMax", ca.hp_SN);
        SetNumber("Def", ca.def_SN);
        SetNumber("Atk", ca.atk_SN);
        SetNumber("Cri", ca.crit_SN);
        SetNumber("CriDamage", ca.critDMG_SN);
        SetNumber("Accelerate", ca.atkSpeed_SN);
        SetNumber("Block", ca.block_SN);
        SetNumber("BlockRate", ca.blockRate_SN);
        SetNumber("Luck", ca.luck_SN);
        SetNumber("CostRestore", ca.isUseCustomCostRestore ? ca.costRestorePerFrame_SN : BattleConfig.costRestorePerFrame_SN);
        SetNumber("CurrentHp", ca.hp_SN);
        SetNumber("Energy", 0);
        SetNumber("BodyScale", SafeMath.safeNumberTime);
    }

    private void SetNumber(string attribute, long valueSN) => property.SetAttributeBase(valueSN, attribute, "Number");

    private void RecycleUnheld()
    {
        if (_isEnd)
            base.AddRecycleList();
    }
}

/// <summary>The record of a unit.</summary>
[Unexported]
public class UnitCA : CABase
{
    [Exported, Translated("名称", After = nameof(isInformalData))] public string name = "";
    [Translated("英文名称")] public string EnglishName = "";
    [Exported, Reference<UnitViewFactory>("默认皮肤")] public FactoryOrder viewId = new();
    [Reference<ControllerFactory>("控制器", After = "sideId")] public FactoryOrder controllerId = new();
    [Property("子弹控制器列表")] public List<BulletControllerFVO> bulletControllerList = [];
    [Property("是否是BOSS")] public bool isBoss;
    [Property("死亡不消失|可以用在BOSS上")] public bool isDeadNotDisappear;
    [Property("飞行单位")] public bool isFly;
    [Property("飞行高度|飞行单位有效")] public long originFlyYSN;
    [Property("飞行高度偏移范围|飞行单位有效")] public long randomOffsetFlyYSN;
    [Property("沿直线飞行|飞行单位有效")] public bool flyOnStraight;
    [Property("标签列表")] public List<UnitTagFVO> tagList = [];
    [Property("被动技能列表", For = UnitFactory.Fighters)] public List<UnitPassiveSkillFVO> passiveSkillList = [];
    [Property("血量|这是对血量的描述", Range = "500~2000:2")] public long hp_SN = 10000000;
    [Property("防御")] public long def_SN;
    [Property("攻击")] public long atk_SN = 100000;
    [RegisteredByScripts] public long crit_SN;
    [RegisteredByScripts] public long critDMG_SN;
    [Property("急速，普攻速度", IsDarken = true)] public long atkSpeed_SN = GameSetting.Instance.atkSpeedOrigin_SN;
    [RegisteredByScripts] public long block_SN;
    [RegisteredByScripts] public long blockRate_SN;
    [Property("幸运值", IsDarken = true)] public long luck_SN;

    /// <summary>The row: 0 and 1 are in front, 2 in the middle, 3 at the back.</summary>
    [Property("站位[0,3]", For = UnitFactory.Placed)] public int line;

    [Property("二级站位|同一排角色根据这个序号排序", For = UnitFactory.Placed)] public int subLine;
    [Property("自定义费用回复|勾上使用下面的配置，不勾使用战斗配置中的数据", For = UnitFactory.Crew)] public bool isUseCustomCostRestore;
    [Property("每帧费用回复", For = UnitFactory.Crew, IsDarken = true)] public long costRestorePerFrame_SN;

    /// <summary>The regeneration per second; only the editor reads it.</summary>
    [Obsolete("use costRestorePerFrame_SN"), Property("每秒费用回复", For = UnitFactory.Placed)] public long costRestore_SN;

    [Heading("基础动作")]
    [Reference<UnitActionFactory>("站立")] public FactoryOrder actionStandID = new();

    [Reference<UnitActionFactory>("走路")] public FactoryOrder actionMoveID = new();
    [Reference<UnitActionFactory>("受击鞠躬")] public FactoryOrder actionAttackedID = new();
    [Reference<UnitActionFactory>("受击后仰")] public FactoryOrder actionAttackedBackID = new();
    [Reference<UnitActionFactory>("昏迷")] public FactoryOrder actionStunID = new();
    [Reference<UnitActionFactory>("死亡")] public FactoryOrder actionDeadID = new();
    [Reference<UnitActionFactory>("击飞", After = nameof(actionAttackedBackID))] public FactoryOrder actionKnockUpID = new();
    [Reference<UnitActionFactory>("胜利庆祝", After = nameof(actionDeadID))] public FactoryOrder actionVictoryID = new();
    [Property("中立生物", For = UnitFactory.Plain)] public bool isNeutral;
    [Property("不能被敌人上BUFF|不会被敌人选中，不会被敌人AOE，可以被友军击中", For = UnitFactory.Plain)] public bool isCantBeHit;
    [Property("不被友军选中|不会被友军选为目标，可以被AOE", For = UnitFactory.Plain)] public bool isImmuneAlly;
    [Property("不被敌人选中|不会被敌人选为目标，可以被AOE", For = UnitFactory.Plain)] public bool isImmuneEnemy;

    [Heading("碰撞区")]
    [Property("受击点X")] public long hitPointX_SN;

    [Property("受击点Y")] public long hitPointY_SN;
    [Property("碰撞区中心X")] public long hitAreaX_SN;
    [Property("碰撞区中心Y")] public long hitAreaY_SN;
    [Property("碰撞区半宽")] public long hitAreaHalfWidth_SN;
    [Property("碰撞区半高")] public long hitAreaHalfHeight_SN;
}

/// <summary>One ring of hovering bullets around a unit.</summary>
public class BulletControllerFVO
{
    [Reference<BulletControllerFactory>("子弹控制器", ExportName = "id")] public FactoryOrder controllerId = new();
}

/// <summary>A passive skill of a unit.</summary>
public class UnitPassiveSkillFVO
{
    [Reference<SkillFactory>("技能", ExportName = "id")] public FactoryOrder skillId = new();
}

/// <summary>A tag of a unit, or one to search for.</summary>
public class UnitTagFVO
{
    [Reference<TagFactory>("标签")] public FactoryOrder tagId = new();
}
