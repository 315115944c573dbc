/// <summary>Somebody who fights: one of the crew, a foe, a summoned helper.</summary>
public partial class Unit : Product, IBuffSystem
{
    public new UnitCA ca = null!;
    public int lv = 1;

    /// <summary>Tells unit objects apart; a pooled one keeps it.</summary>
    public int sid;

    public int auto_id;
    public Replay.UnitInfo fromUnitInfo;
    public int skinId = -1;
    public long levelAtkRateSN = 10000;
    public long levelDefRateSN = 10000;
    public long levelHpRateSN = 10000;
    public bool isInvisible;
    public bool isCantBeHit;
    public bool isImmuneAlly;
    public bool isImmuneEnemy;
    public AIController? controller;
    public List<BulletControllerBase>? bulletControllerList;
    public UnitAction? currentAction;
    public int lastActionId = -1;
    public long x_SN;
    public long y_SN;
    public long z_SN;
    public long flyY_SN;
    public long lastX_SN;
    public long lastY_SN;
    public long lastZ_SN;
    public long btSpeedX_SN;
    public long btSpeedY_SN;
    public long btSpeedZ_SN;
    public Enum_Unit.Direction direction = Enum_Unit.Direction.right;

    /// <summary>Degrees by which a thrown unit has turned.</summary>
    public float rotation;

    public TeamData? teamData;

    /// <summary>The bit of the own side.</summary>
    public int selfMask;

    /// <summary>The bits of the sides that the unit may hit.</summary>
    public int hitMask;

    public bool isAlive = true;
    public HitRect hitRect;
    public UnitView? view;
    public int viewStatus;
    public List<Summon> summonList = [];

    public Unit(UnitCA ca) : base(ca) { }

    public Property property { get; } = new();

    public BuffSystem buffSystem { get; private set; } = null!;

    public Enum_Unit.Side Side { get; set; }

    public Enum_Unit.KnockUpState isKnockUp => Enum_Unit.KnockUpState.stop;

    public bool isReady2Recycle => false;

    public bool isPolymorph => false;

    public AIController? polymorphController => null;

    public UnitCA? polymorphUnitCA => null;

    public PointSN hitPointCA => default;

    public long xOffset_SN => 0;

    public long yOffset_SN => 0;

    public void SetController(AIController controller) { }

    public virtual void Update() { }

    public virtual void UpdateViewStatus() { }

    public virtual void UpdateAI() { }

    public virtual void UpdateDirection() { }

    public virtual void UpdateAction() { }

    public virtual void UpdateCoordinate() { }

    public virtual void Dead() { }

    public virtual void DeadHandler() { }

    public virtual void Revive() { }

    public virtual bool HitTest(long iX_SN, long iY_SN, long iHalfWidth_SN, long iHalfHeight_SN, Enum_Unit.Side fromSide, bool isFindTarget, bool isForceSearch) => false;

    public void AddRef(object refOwner) { }

    public void RemoveRef(object refOwner) { }

    public void SetCoordinate(long x_SN, long y_SN, long z_SN, Enum_Unit.Direction direction) { }

    public void Blink(long iXSN, long iZSN) { }

    public void CoordinateMove(long iXSN, long iYSN, long iZSN) { }

    public PointSN GetUnitOffsetPosition() => default;

    public PointSN GetHitPoint() => default;

    public void UpdateHitRect() { }

    public void KnockUp(long speedYSN, long speedXSN, Enum_Unit.Direction direction) { }

    public void KnockUpToFixPos(long speedYSN, long tPosX) { }

    public bool IsFreezed() => false;

    public bool IsStun() => false;

    public bool IsVisible() => true;

    public void ChangeViewStatus(Enum_Unit.ViewStatus status) { }
}
