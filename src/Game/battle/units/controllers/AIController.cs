/// <summary>The controller of most units: normal attacks, a chain of skills, an entrance, phases and commands.</summary>
public partial class AIController(AIControllerCA ca) : ControllerBase(ca)
{
    /// <summary>False for units that are hidden until their entrance.</summary>
    public bool isVisible;

    /// <summary>The unit's own controller, not that of a later phase.</summary>
    public bool isMainController;

    private UnitAction? _setAction;
    private UnitAction? _lastSetAction;
    private Held<Unit> _setTarget;

    public new AIControllerCA ca => (AIControllerCA)base.ca;

    /// <summary>The commanded action, until it ends.</summary>
    public UnitAction? setAction => Acting._setAction;

    /// <summary>The controller of the current phase.</summary>
    internal AIController Acting => _shapeShiftController?.Acting ?? this;

    public override void InitParams()
    {
        base.InitParams();
        _setAction = _lastSetAction = null;
        _setTarget = default;
        isMainController = false;
        isVisible = !ca.isInvisibleBeforeShowUp;
        ResetPhases();
        ResetSkills();
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        Command(null);
        _setTarget = default;
        _shapeShiftController?.Recycle();
        _shapeShiftController = null;
    }

    public override void Update()
    {
        if (_shapeShiftController is { } phase && !HasOrder)
        {
            phase.Update();
            // Buffs ask the unit's own controller for the target, too.
            Target = phase.Target;
            SetTargetPosition(phase.targetX_SN, phase.targetY_SN, phase.targetZ_SN);
            return;
        }
        base.Update();
        if (_isSkillStart && _shapeShiftController is null)
            HandleSkill();
    }

    public override void FindTarget()
    {
        base.FindTarget();
        if (_battleControlManager.currentState != BattleControlManager.State.Fight)
            return;
        if (_lastSetAction is not null && _lastSetAction == owner!.currentAction)
            Target = _setTarget.Product;
        else if (--_findTargetIndex <= 0)
        {
            FindNearestTarget();
            if (Target is { } found)
                SetTargetPosition(found.x_SN + found.xOffset_SN, found.y_SN + found.yOffset_SN, found.z_SN);
        }
        owner!.property.snapshot.target = Target;
    }

    /// <summary>Makes a normal attack available when the interval is over and the target is in range.</summary>
    public override void InputAction()
    {
        if (_setAction is not null || Target is null || ca.actionList.Count == 0 || !IsAttackReady || Holds("BanNormalAttack"))
            return;
        if (owner!.currentAction?.GetCurrentActionLevel() >= (int)Enum_Unit.ActionLevel.NormalAttack)
            return;
        if (_isNANoRange || IsTargetInNARange(Target))
            _actionAvailable.Add(ca.actionList[SafeMath.SafeNumberToInt(ca.actionList.Count * SafeMath.RandomSN())].actionID.id);
    }

    public override void FindBestAction()
    {
        if (_setAction is null)
            base.FindBestAction();
        else
            _bestAction = _setAction;
    }

    /// <summary>Queues an action, which has priority over the unit's own choice.</summary>
    public virtual void SetAction(UnitAction action, Unit? target, long targetXSN, long targetYSN, long targetZSN)
    {
        if (_shapeShiftController is not null)
        {
            _shapeShiftController.SetAction(action, target, targetXSN, targetYSN, targetZSN);
            return;
        }
        Command(action);
        action.owner = owner;
        _setTarget = new(target);
        var place = target?.GetUnitOffsetPosition() ?? new PointSN(targetXSN, targetYSN, targetZSN);
        SetTargetPosition(place.x_SN, place.y_SN, place.z_SN);
        action.SetTarget(target, place.x_SN, place.y_SN, place.z_SN);
    }

    public void SetAction(int actionId, Unit? target, long targetXSN, long targetYSN, long targetZSN)
    {
        var acting = Acting;
        acting.SetAction(acting.owner!.GetAction(actionId), target, targetXSN, targetYSN, targetZSN);
    }

    /// <summary>Replaces the commanded action when the unit performs another one in its place.</summary>
    public void UpdateSetAction(UnitAction sourceAction, UnitAction? targetAction)
    {
        var acting = Acting;
        if (sourceAction != acting._setAction)
            return;
        acting._setAction = acting._lastSetAction = targetAction;
        if (targetAction is null)
            return;
        targetAction.owner = acting.owner;
        targetAction.SetTarget(sourceAction.Target, sourceAction.TargetX_SN, sourceAction.TargetY_SN, sourceAction.TargetZ_SN);
    }

    /// <summary>Called when an action has ended, or was refused.</summary>
    public virtual void AfterActionStop(UnitAction action)
    {
        _shapeShiftController?.AfterActionStop(action);
        if (action == _lastSetAction)
            _lastSetAction = null;
        if (action == _setAction)
        {
            _setAction = null;
            FindNearestTarget();
        }
        if (!isMainController)
            return;
        if (action.isShowUp)
            ShowUp();
        if (shapeShiftState == ShapeShiftState.start)
            ShapeShift();
    }

    /// <summary>Prepares the unit for the next fight, which begins with its entrance again.</summary>
    public virtual void FightEnd()
    {
        _isSkillStart = false;
        _showUpIndex = 0;
        owner!.buffSystem.Dispel();
    }

    /// <summary>Queues one of the record's commands, unless it is already running.</summary>
    public void ExcuteCommand(int index)
    {
        if (ca.commandList.Get(index) is { actionID.id: var id } && setAction?.ca.id != id)
            SetAction(owner!.GetAction(id), Target, 0, 0, 0);
    }

    // Recycles an earlier command that was never executed.
    private void Command(UnitAction? action)
    {
        if (_setAction is { } waiting && waiting != action && waiting != owner?.currentAction)
            waiting.Recycle();
        _setAction = _lastSetAction = action;
    }
}

/// <summary>The record of a controller with skills, phases and commands.</summary>
public class AIControllerCA : ControllerBaseCA
{
    [Property("基础技能链")] public List<AISkillFVO> skillList = [];
    [Property("ShowUp前隐身|用于小兵用showUp动作进场")] public bool isInvisibleBeforeShowUp;
    [Property("出场技能")] public List<AIShowUpActionFVO> showupSkillList = [];
    [Property("循环延迟帧数")] public int skillLoopDelayFrame = 1;
    [Property("转阶段列表")] public List<AIShapeShiftingFVO> shapeShiftList = [];
    [Property("命令列表")] public List<ControllerActionFVO> commandList = [];
    [Property("随机词条")] public List<ControllerSkillListFVO> enemySkillList = [];

    [Heading("蓄力技能")]
    [Property("使用蓄力技能")] public bool isUseEnergy;

    [Property("蓄力技能链")] public List<AIEnergySkillFVO> energySkillList = [];
    [Property("能量每帧恢复数量")] public long energyRestorePerFrameSN;
    [Property("启用技能延迟")] public bool isSkillDelay;
    [Property("最小延迟帧数")] public int minDelay = 120;
    [Property("最大延迟帧数")] public int maxDelay = 360;

    public override void Init()
    {
        base.Init();
        // Skills of the same frame keep their order.
        skillList = [.. skillList.OrderBy(skill => skill.activeFrame)];
    }
}

/// <summary>A skill that needs full energy.</summary>
public class AIEnergySkillFVO
{
    [Reference<UnitActionFactory>("技能动作")] public FactoryOrder actionId = new();
    [Property("清空精力")] public bool isClearEnergy = true;
    [Property("范围-1无效")] public long rangeSN = -10000;
}

/// <summary>The controller of a phase, and the share of hit points below which it starts.</summary>
public class AIShapeShiftingFVO
{
    [Property("血量百分比")] public long hpPercentSN;
    [Reference<ControllerFactory>("切换控制器")] public FactoryOrder controllerID = new();
}

/// <summary>An action of the entrance.</summary>
public class AIShowUpActionFVO
{
    [Reference<UnitActionFactory>("技能动作")] public FactoryOrder actionId = new();
}

/// <summary>A skill of the chain, its frame and its range.</summary>
public class AISkillFVO
{
    [Obsolete("use activeFrame"), Property("触发时间")] public double activeTime = 1;
    [Property("触发帧数")] public int activeFrame = 1;
    [Reference<UnitActionFactory>("技能动作")] public FactoryOrder actionId = new();
    [Property("范围-1无效|目标在范围内才会释放")] public long rangeSN = -10000;
}

/// <summary>A list from which a foe draws a skill.</summary>
public class ControllerSkillListFVO
{
    [Reference<ListFactory>("随机词缀列表", "随机词缀列表")] public FactoryOrder skillListId = new();
}
