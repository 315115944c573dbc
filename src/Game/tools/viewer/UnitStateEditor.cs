/// <summary>The root of the unit viewer's scene, which shows a unit's actions frame by frame, with their effects and sounds.</summary>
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

    /// <summary>The present frame within the unit's state.</summary>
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
        // The units act without a battle, so the battle's own update is stopped.
        var battle = Partner.Manager<BattleControlManager>();
        OEF.Instance.Remove(battle);
        battle.GameOver();
        OEF.Instance.isSysPause = true;
        // Some actions read the centre of the battle from the level.
        Partner.Manager<LevelManager>().currentLevel = new Level(new LevelCA());
    }

    public override void Destory()
    {
        OEF.Instance.isSysPause = false;
        base.Destory();
    }

    /// <summary>Shows another unit. Without a battle it does nothing by itself.</summary>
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

    /// <summary>Advances the action to one of its states.</summary>
    public void ChangeState(int stateId)
    {
        for (var left = _currentUnitAction!.frameTotal; left > 0 && _currentUnitAction.currentState?.ca.id != stateId; left--)
            FrameUpdate();
    }

    /// <summary>Restarts the action and removes its previous effects.</summary>
    public void Restart()
    {
        Effects.Clear();
        Effects.InitParams();
        var action = ActionOwner!.GetAction(_currentActionId);
        // A normal attack would be sped up by the unit's attack speed.
        action.isNormalAttack = false;
        ActionOwner.SetCoordinate(0, 0, _zSN, Enum_Unit.Direction.right);
        action.SetTarget(null, SafeMath.safeNumberTime, 0, _zSN);
        // A unit without a target walks only if it is ordered to.
        var isWalk = action.actionLevel == (int)Enum_Unit.ActionLevel.Move;
        ActionOwner.controller?.SetOrder(isWalk ? ControllerBase.Order.MoveTo : ControllerBase.Order.Null, int.MaxValue, 0);
        ActionOwner.ChangeAction(action, true);
        // A critical hit may select another action.
        _currentUnitAction = ActionOwner.currentAction;
    }

    /// <summary>Restarts the action and advances to a frame, with everything that happens until then.</summary>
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

    /// <summary>Advances the unit and everything that belongs to it by one frame.</summary>
    public void FrameUpdate()
    {
        OEF.Instance.isSysPause = false;
        OEF.Instance.Update();
        OEF.Instance.isSysPause = true;
        if (ActionOwner!.currentAction != _currentUnitAction)
            Restart();
    }

    /// <summary>All actions of a unit. Their names begin with the unit's name.</summary>
    public IEnumerable<UnitActionCA> ActionsOf(UnitCA unit) =>
        from entry in Actions.GetFactoryData().idCN2IdDic
        where entry.Key.StartsWith(unit.idCN + "/", StringComparison.Ordinal)
        orderby entry.Value
        select Actions.GetCA<UnitActionCA>(entry.Value);

    protected override void OnFixedStep()
    {
        // When the scene closes, the unit is recycled one frame earlier.
        if (!IsPaused && ActionOwner is { isRecycled: false })
            FrameUpdate();
    }
}
