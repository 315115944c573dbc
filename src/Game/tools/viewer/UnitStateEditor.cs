/// <summary>The root of the scene in which one looks at what a unit does, frame by frame, with all that is seen and heard of it.</summary>
public class UnitStateEditor : SceneBase
{
    private static EffectFactory Effects => Partner.Factory<EffectFactory>();
    private static UnitActionFactory Actions => Partner.Factory<UnitActionFactory>();
    private static UnitManager Units => Partner.Manager<UnitManager>();

    private UnitAction? _currentUnitAction;
    private int _currentActionId;
    private long _zSN;

    /// <summary>The unit that is shown.</summary>
    public Unit? ActionOwner { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>The frame within the running state.</summary>
    public int CurrentFrame => _currentUnitAction?.currentFrame ?? 0;

    public int MaxFrame => _currentUnitAction?.currentState?.GetTotalFrame() ?? 0;

    public override void SceneAwake()
    {
        base.SceneAwake();
        sceneName = nameof(UnitStateEditor);
    }

    public override void Reg() => BattleMain.RegPartners(CBus.Instance);

    public override void Init()
    {
        base.Init();
        // There is no fight here: units act, and the battle has nothing to decide.
        var battle = Partner.Manager<BattleControlManager>();
        OEF.Instance.Remove(battle);
        battle.GameOver();
        OEF.Instance.isSysPause = true;
        // Some actions ask for the middle of the fight.
        Partner.Manager<LevelManager>().currentLevel = new Level(new LevelCA());
    }

    public override void Destory()
    {
        OEF.Instance.isSysPause = false;
        base.Destory();
    }

    /// <summary>Shows another unit. Without a fight it does nothing by itself.</summary>
    public void ChangeUnit(int unitId)
    {
        ActionOwner?.Recycle();
        ActionOwner = Units.CreateUnit(unitId, Enum_Unit.Side.Team1, 0, 0, GameSetting.Instance.battleZCenterSN, 0);
        _zSN = ActionOwner.z_SN;
        ChangeAction(ActionOwner.currentAction!.ca.id);
    }

    public void ChangeAction(int actionId)
    {
        _currentActionId = actionId;
        Restart();
    }

    /// <summary>Begins the action that a state belongs to, and goes on to there.</summary>
    public void ChangeState(int actionId, int stateId)
    {
        ChangeAction(actionId);
        for (var left = _currentUnitAction!.frameTotal; left > 0 && _currentUnitAction.currentState?.ca.id != stateId; left--)
            FrameUpdate();
    }

    /// <summary>Begins the action anew, without what was seen of it before.</summary>
    public void Restart()
    {
        Effects.Clear();
        Effects.InitParams();
        var action = ActionOwner!.GetAction(_currentActionId);
        // A normal attack would be sped up by the unit's attack speed.
        action.isNormalAttack = false;
        ActionOwner.SetCoordinate(0, 0, _zSN, Enum_Unit.Direction.right);
        action.SetTarget(null, SafeMath.safeNumberTime, 0, _zSN);
        ActionOwner.ChangeAction(action, true);
        // A critical run may be another action.
        _currentUnitAction = ActionOwner.currentAction;
    }

    /// <summary>Goes to a frame of the action, past all that happens until then.</summary>
    public void SetFrame(int frame)
    {
        Restart();
        for (var left = Math.Min(frame, _currentUnitAction!.frameTotal); left > 0; left--)
            FrameUpdate();
    }

    public void Pause() => IsPaused = !IsPaused;

    public void NextFrame()
    {
        IsPaused = true;
        FrameUpdate();
    }

    /// <summary>One frame, for the unit and for all that belongs to it.</summary>
    public void FrameUpdate()
    {
        OEF.Instance.isSysPause = false;
        OEF.Instance.Update();
        OEF.Instance.isSysPause = true;
        if (ActionOwner!.currentAction != _currentUnitAction)
            Restart();
    }

    /// <summary>All that a unit can do. Its actions bear its name.</summary>
    public IEnumerable<UnitActionCA> ActionsOf(UnitCA unit) =>
        from entry in Actions.GetFactoryData().idCN2IdDic
        where entry.Key.StartsWith(unit.idCN + "/", StringComparison.Ordinal)
        orderby entry.Value
        select Actions.GetCA<UnitActionCA>(entry.Value);

    protected override void OnFixedStep()
    {
        // On the way out the unit goes first, and the scene has one more frame.
        if (!IsPaused && ActionOwner is { isRecycled: false })
            FrameUpdate();
    }
}
