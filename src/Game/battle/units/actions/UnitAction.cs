/// <summary>Something that a unit does: one state after the other.</summary>
public class UnitAction : Product
{
    public new UnitActionCA ca = null!;
    public ActionData? actionData;
    public Snapshot? snapshot;
    public int currentFrame;
    public int frameTotal;
    public int _setFrameMax = -1;
    public UnitState? currentState;
    public bool isLeaderCard;
    public bool isClearEnergy;
    public bool isForceChange;
    public bool isNormalAttack;
    public bool isShowUp;
    public long speedUpFrameRateSN;
    public Dictionary<string, PropertyUnit> cardPropertyDic = [];

    /// <summary>Buffs that the owner gets when the action starts.</summary>
    public List<ActionAddBuff> startBuffs = [];

    public UnitAction(UnitActionCA ca) : base(ca) { }

    public Unit? owner { get; set; }

    public Card? card { get; set; }

    public SkillBaseCA? skillCA { get; private set; }

    public int skillLv { get; private set; } = 1;

    public Unit? Target => null;

    public long TargetX_SN => 0;

    public long TargetY_SN => 0;

    public long TargetZ_SN => 0;

    public long targetX_SN => 0;

    public List<Unit> targetList { get; } = [];

    public int targetMask => 0;

    public bool isUseFixedDirection => false;

    public Enum_Unit.Direction direction => Enum_Unit.Direction.right;

    public int excuteFrame => 0;

    public int actionLevel => ca.actionLevelInt;

    public bool isSkill => false;

    public bool GetIsSkill => isSkill;

    public void SetTarget(Unit? target, long targetXSN, long targetYSN, long targetZSN) { }

    public void SyncHitMask() { }

    public void HandleSnapShot(bool isCrit) { }

    public bool Excute() => false;

    public bool Update() => false;

    public void Stop() { }

    public void AddCardProperty() { }

    public void RemoveCardProperty() { }

    public void CopyCardProperty(CardProperty card) { }

    public void CopyCardProperty(UnitAction iAction) { }

    public int GetCurrentActionLevel() => -1;

    public bool IsInBackShake() => false;

    public void SetDirection(Enum_Unit.Direction direction, long targetXOffSetSN) { }

    public Enum_Unit.Direction GetDirection(long x, Enum_Unit.Direction currentDirection) => currentDirection;

    public long GetSpeedSN() => 0;

    public long GetOffsetXSN() => 0;

    public long GetOffsetYSN() => 0;

    public void SetFrameMax(int frame) => _setFrameMax = frame;

    public int GetFrameMax() => _setFrameMax;

    public void SetIsSkill(bool isSkill) { }

    public void SetSkillLv(SkillBaseCA? skillCA, int skillLv) { }

    public bool IsReady() => true;

    public void AddHitBuffAfterDamage(int buffId) { }

    public void AddHitBuffAfterHeal(int buffId) { }

    public int GetCreateBulletTargetIndex() => 0;
}
