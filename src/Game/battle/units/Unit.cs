/// <summary>Somebody who fights: one of the crew, a foe, a summoned helper.</summary>
public partial class Unit(UnitCA ca) : Product(ca), IBuffSystem
{
    private static int nextSid = 1;

    public int lv;

    /// <summary>Tells unit objects apart; a pooled one keeps it.</summary>
    public int sid;

    public int auto_id;

    /// <summary>What the battle's record says of the unit.</summary>
    public Replay.UnitInfo fromUnitInfo;

    public long levelAtkRateSN;
    public long levelDefRateSN;
    public long levelHpRateSN;

    /// <summary>Other sides don't find the unit.</summary>
    public bool isInvisible;

    /// <summary>Other sides neither find nor hit the unit.</summary>
    public bool isCantBeHit;

    /// <summary>Allies don't choose the unit as a target; what covers an area still reaches it.</summary>
    public bool isImmuneAlly;

    /// <summary>Enemies don't choose the unit as a target; what covers an area still reaches it.</summary>
    public bool isImmuneEnemy;

    public AIController? controller;
    public List<BulletControllerBase>? bulletControllerList;
    public TeamData? teamData;

    /// <summary>The bit of the own side.</summary>
    public int selfMask;

    /// <summary>The bits of the sides that the unit may hit.</summary>
    public int hitMask;

    public bool isAlive;

    /// <summary>The helpers that the unit has called and that live.</summary>
    public List<Summon> summonList = null!;

    private static readonly string[] AttributeNames = Enum.GetNames<Enum_Unit.AttributeType>();

    private DataManager _dataManager = null!;
    private BattleControlManager _battleControlManager = null!;
    private LevelManager _levelManager = null!;
    private UnitManager _unitManager = null!;
    private EventManager _eventManager = null!;
    private UnitFactory _unitFactory = null!;
    private UnitActionFactory _unitActionFactory = null!;
    private ControllerFactory _controllerFactory = null!;
    private protected BuffFactory _buffFactory = null!;
    private protected SkillFactory _skillFactory = null!;
    private SnapshotFactory _snapshotFactory = null!;
    private ReferenceCounter _refCounter = null!;
    private Enum_Unit.Side _side;
    private bool _isDeadHandled;
    private bool _isEnd;

    public new UnitCA ca => (UnitCA)base.ca;

    public Property property { get; private set; } = null!;

    public BuffSystem buffSystem { get; private set; } = null!;

    /// <summary>The dead unit has finished its last action.</summary>
    public bool isReady2Recycle { get; private set; }

    /// <summary>The side, which says whom the unit may hit and which team it belongs to.</summary>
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
            teamData = _battleControlManager.GetTeamData((int)value);
        }
    }

    private BattleConfigCA BattleConfig => _dataManager.battleConfig!.ca;

    public override void Init()
    {
        base.Init();
        sid = nextSid++;
        FetchPartners();
        property = new Property();
        foreach (var name in AttributeNames)
            property.AddType(name);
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
        // The first action starts here, before the numbers are set.
        SetController((AIController)_controllerFactory.Produce(ca.controllerId.id)!);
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
        (view as UnitViewSkel)?.ResetSkelTime();
    }

    public override void RecyclePrivate()
    {
        OEF.Instance.Remove(this);
        // First, so that no action follows the last one.
        controller?.Recycle();
        controller = null;
        currentAction?.Stop();
        currentAction = null;
        bulletControllerList = null;
        teamData = null;
        _unitManager.UnregUnit(this);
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

    /// <summary>A unit that buffs or bullets still refer to waits for the last of them.</summary>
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

    /// <summary>Gives the unit a new main controller; it begins by standing.</summary>
    public void SetController(AIController controller)
    {
        this.controller = controller;
        controller.SetOwner(this);
        controller.isMainController = true;
        ChangeAction(Enum_Unit.BaseAction.Stand, true);
        if (_battleControlManager.currentState == BattleControlManager.State.Fight)
            controller.ShowUp();
    }

    /// <summary>Keeps the unit from being reused while somebody refers to it.</summary>
    public void AddRef(object refOwner) => _refCounter.AddRef(refOwner);

    public void RemoveRef(object refOwner) => _refCounter.RemoveRef(refOwner);

    public int GetTeamNO() => (int)_side;

    public bool IsFreezed() => Holds("Freeze");

    public bool IsStun() => Holds("Stun");

    public bool IsVisible() => controller?.isVisible ?? true;

    private void FetchPartners()
    {
        _dataManager = Partner.Manager<DataManager>();
        _battleControlManager = Partner.Manager<BattleControlManager>();
        _levelManager = Partner.Manager<LevelManager>();
        _unitManager = Partner.Manager<UnitManager>();
        _eventManager = Partner.Manager<EventManager>();
        _unitFactory = Partner.Factory<UnitFactory>();
        _unitActionFactory = Partner.Factory<UnitActionFactory>();
        _controllerFactory = Partner.Factory<ControllerFactory>();
        _buffFactory = Partner.Factory<BuffFactory>();
        _skillFactory = Partner.Factory<SkillFactory>();
        _snapshotFactory = Partner.Factory<SnapshotFactory>();
    }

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
public class UnitCA : CABase
{
    public string name = "";
    public string EnglishName = "";
    public bool isNeutral;
    public FactoryOrder viewId = new();
    public FactoryOrder controllerId = new();
    public List<BulletControllerFVO> bulletControllerList = [];
    public bool isBoss;
    public List<UnitPassiveSkillFVO> passiveSkillList = [];
    public bool isFly;
    public long originFlyYSN;
    public long randomOffsetFlyYSN;
    public bool flyOnStraight;
    public long hp_SN = 10000000;
    public long def_SN;
    public long atk_SN = 100000;
    public long crit_SN;
    public long critDMG_SN;
    public long atkSpeed_SN = GameSetting.Instance.atkSpeedOrigin_SN;
    public long block_SN;
    public long blockRate_SN;
    public long luck_SN;
    public bool isUseCustomCostRestore;
    public long costRestorePerFrame_SN;

    /// <summary>The same for a second; only the editor reads it.</summary>
    public long costRestore_SN;

    /// <summary>0 and 1 stand in front, 2 in the middle, 3 at the back.</summary>
    public int line;

    public int subLine;
    public FactoryOrder actionStandID = new();
    public FactoryOrder actionMoveID = new();
    public FactoryOrder actionAttackedID = new();
    public FactoryOrder actionAttackedBackID = new();
    public FactoryOrder actionStunID = new();
    public FactoryOrder actionDeadID = new();
    public FactoryOrder actionKnockUpID = new();
    public FactoryOrder actionVictoryID = new();
    public bool isCantBeHit;
    public bool isImmuneAlly;
    public bool isImmuneEnemy;
    public List<UnitTagFVO> tagList = [];
    public long hitPointX_SN;
    public long hitPointY_SN;
    public long hitAreaX_SN;
    public long hitAreaY_SN;
    public long hitAreaHalfWidth_SN;
    public long hitAreaHalfHeight_SN;
    public bool isDeadNotDisappear;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(viewId);
        handler.AddId(controllerId);
        foreach (var row in bulletControllerList)
            handler.AddId(row.controllerId);
        foreach (var row in passiveSkillList)
            handler.AddId(row.skillId);
        handler.AddId(actionStandID);
        handler.AddId(actionMoveID);
        handler.AddId(actionAttackedID);
        handler.AddId(actionAttackedBackID);
        handler.AddId(actionStunID);
        handler.AddId(actionDeadID);
        handler.AddId(actionKnockUpID);
        handler.AddId(actionVictoryID);
    }
}

/// <summary>One formation of hovering bullets around a unit.</summary>
public class BulletControllerFVO
{
    public FactoryOrder controllerId = new();
}

/// <summary>A skill that a unit always has.</summary>
public class UnitPassiveSkillFVO
{
    public FactoryOrder skillId = new();
}
