namespace Simple.BehaviorTree;

/// <summary>Shifts the owner's model, but not its position.</summary>
public class OffsetMove : Deed<OffsetMoveCA>
{
    private OffsetSta _stage;
    private Tween? _shift;

    protected override void OnInitNode() => _stage = OffsetSta.ready;

    protected override enNodeState Do(OffsetMoveCA cfg)
    {
        if (Me is not { stateMachine: { } states, animePart.model: { } model } me)
            return enNodeState.failure;
        switch (_stage)
        {
            case OffsetSta.ready:
                Begin(cfg, me, states, model);
                return enNodeState.running;
            case OffsetSta.moving when _shift is { IsDone: false }:
                return enNodeState.running;
            default:
                _stage = OffsetSta.ready;
                states.GotoState(enCharacterStates.idle);
                return enNodeState.success;
        }
    }

    private void Begin(OffsetMoveCA cfg, HomeCharacter me, StateMachine states, SceneObject model)
    {
        _stage = OffsetSta.moving;
        if (!string.IsNullOrEmpty(cfg.ani))
            states.GotoState(enCharacterStates.emoj, (cfg.ani, -2f));
        var to = cfg.isBack ? Vector3.Zero : model.LocalPosition + new Vector3(GetValue(cfg.offsetX), GetValue(cfg.offsetY), 0);
        me.flipPart?.SetFlip(to.x > model.LocalPosition.x);
        _shift = Tweens.MoveLocal(model, to, GetValue(cfg.time));
    }
}

/// <summary>How far a model is shifted.</summary>
public class OffsetMoveCA : NodeCA
{
    public bool isBack;
    public Value<float> offsetX = new(0, enValueRegion.constant);
    public Value<float> offsetY = new(0, enValueRegion.constant);
    public Value<float> time = new(1, enValueRegion.constant);
    public string ani = "";
}
