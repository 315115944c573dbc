/// <summary>The AI of a unit: follows orders, keeps a target and selects actions in every frame.</summary>
public partial class ControllerBase(ControllerBaseCA ca) : Product(ca)
{
    protected static BattleControlManager _battleControlManager => Partner.Manager<BattleControlManager>();
    protected static LevelManager _levelManager => Partner.Manager<LevelManager>();
    protected static UnitManager _unitManager => Partner.Manager<UnitManager>();
    protected static HitTestManager HitTests => Partner.Manager<HitTestManager>();
    protected static UnitActionFactory _unitActionFactory => Partner.Factory<UnitActionFactory>();

    public Unit? owner;

    /// <summary>The range of a normal attack.</summary>
    public long normalAttackDistance_SN;

    /// <summary>The unit's distance behind the front of its side, in the line-up and while moving.</summary>
    public long teamDis_SN;

    /// <summary>The records of the actions that could be started in this frame.</summary>
    protected readonly List<int> _actionAvailable = [];

    /// <summary>The action to start in this frame, or null to continue the running one.</summary>
    protected UnitAction? _bestAction;

    private int _normalAttackInterval;
    private int _normalAttackIntervalIndex;

    public new ControllerBaseCA ca => (ControllerBaseCA)base.ca;

    /// <summary>The frames until the next normal attack may start.</summary>
    internal int AttackPause => _normalAttackIntervalIndex;

    /// <summary>Whether the interval after the last attack is over.</summary>
    protected bool IsAttackReady => _normalAttackIntervalIndex <= 0;

    public override void InitParams()
    {
        base.InitParams();
        normalAttackDistance_SN = ca.actionList.Count > 0 ? _unitActionFactory.GetCA<UnitActionCA>(ca.actionList[0].actionID.id)!.distance_SN : 0;
        teamDis_SN = 0;
        _normalAttackInterval = _normalAttackIntervalIndex = 0;
        ResetOrder();
        ResetTarget();
    }

    public override void RecyclePrivate()
    {
        ForgetTargets();
        _bestAction = null;
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        owner = null;
        base.Destroy();
    }

    public virtual void SetOwner(Unit owner) => this.owner = owner;

    /// <summary>Runs one battle frame.</summary>
    public virtual void Update()
    {
        if (_levelManager.IsGameOver)
            Choose(Enum_Unit.BaseAction.Stand, false, null, owner!.x_SN, owner.y_SN, owner.z_SN);
        else
        {
            _normalAttackIntervalIndex = Math.Max(0, _normalAttackIntervalIndex - 1);
            if (HasOrder)
                FollowOrder();
            else
            {
                FindTarget();
                InputAction();
                FindBestAction();
            }
        }
        ExcuteAction();
    }

    public virtual void InputAction() { }

    /// <summary>Selects the available action with the highest level; without any, the unit walks to its target or stands.</summary>
    public virtual void FindBestAction()
    {
        if (TakeOfferedAction() is { } id)
        {
            _bestAction = owner!.GetAction(id);
            if (_bestAction.isNormalAttack && _isAimGround)
                _bestAction.SetTarget(null, _AimTargetXSN, targetY_SN, targetZ_SN);
            else
                _bestAction.SetTarget(Target, targetX_SN, targetY_SN, targetZ_SN);
        }
        else if (ShouldWalk())
            Choose(Enum_Unit.BaseAction.Move, false, Target, targetX_SN, targetY_SN, targetZ_SN);
        else
        {
            var isWalking = owner!.currentAction?.actionLevel == (int)Enum_Unit.ActionLevel.Move;
            Choose(Enum_Unit.BaseAction.Stand, isWalking, Target, targetX_SN, targetY_SN, targetZ_SN);
        }
        _isNANoRange = _isAimGround = false;
    }

    public virtual void ExcuteAction()
    {
        if (_bestAction is not { } action)
            return;
        _bestAction = null;
        owner!.ChangeAction(action, action.isForceChange);
    }

    /// <summary>Sets the interval between normal attacks in frames.</summary>
    public void SetNormalAttackInterval(int frames) => _normalAttackInterval = frames;

    public void ResetNormalAttack() => _normalAttackIntervalIndex = _normalAttackInterval;

    public void SetNormalAttackDis(long distance_SN) => normalAttackDistance_SN = distance_SN;

    public void SetTeamDisSN(long distance_SN) => teamDis_SN = distance_SN;

    /// <summary>
    /// Selects a base action. An action that can't interrupt the running one isn't created at all, since that is the case for
    /// nearly every unit in every frame.
    /// </summary>
    protected void Choose(Enum_Unit.BaseAction baseAction, bool isForce, Unit? target, long xSN, long ySN, long zSN)
    {
        if (owner!.GetActionCA(baseAction) is not { } record)
            return;
        if (!isForce && !owner.CanBeginAction(record.actionLevelInt))
        {
            owner.AimWalk(record.actionLevelInt, target, xSN, ySN, zSN);
            return;
        }
        _bestAction = owner.GetAction(record.id);
        _bestAction.isForceChange = isForce;
        _bestAction.SetTarget(target, xSN, ySN, zSN);
    }

    private int? TakeOfferedAction()
    {
        int? best = null;
        var bestLevel = int.MinValue;
        foreach (var id in _actionAvailable)
            if (_unitActionFactory.GetCA<UnitActionCA>(id)!.actionLevelInt is var level && level > bestLevel)
                (best, bestLevel) = (id, level);
        _actionAvailable.Clear();
        return best;
    }

    private bool ShouldWalk() => Target is not null && !_isNANoRange && !IsTargetInNARange(Target) && !Holds("BanMove");
}

/// <summary>The record of a controller.</summary>
public class ControllerBaseCA : CABase
{
    [Reference<EffectFactory>("目标隐身特效|自己头上出个问号的特效")] public FactoryOrder targetInvisibleEffectId = new();
    [Property("特效x偏移")] public double effectOffsetX;
    [Property("特效y偏移")] public double effectOffsetY;
    [Property("普攻列表")] public List<ControllerActionFVO> actionList = [];
    [Reference<UnitActionFactory>("普攻暴击动作")] public FactoryOrder normalAttackCritID = new();
}

/// <summary>One of a list of actions.</summary>
public class ControllerActionFVO
{
    [Reference<UnitActionFactory>("动作")] public FactoryOrder actionID = new();
}
