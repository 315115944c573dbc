namespace Simple.BehaviorTree;

/// <summary>Plays an emotion of the owner.</summary>
public class ShowEmotion : Deed<ShowEmotionCA>
{
    private enEmotionType _stage;

    protected override void OnInitNode() => _stage = enEmotionType.ready;

    protected override enNodeState Do(ShowEmotionCA cfg)
    {
        if (Me is not { stateMachine: { } states } me)
            return enNodeState.failure;
        if (_stage == enEmotionType.ready)
        {
            me.facePart?.ResetFace();
            states.GotoState(enCharacterStates.emoj, (cfg.animeName, GetValue(cfg.still)));
            _stage = enEmotionType.playing;
            return enNodeState.running;
        }
        if (!states.curState!.CanLeave(states.GetState(enCharacterStates.idle)))
            return enNodeState.running;
        _stage = enEmotionType.ready;
        return enNodeState.success;
    }
}

/// <summary>An emotion to play.</summary>
public class ShowEmotionCA : NodeCA
{
    public string animeName = "";
    public Value<float> still = new(-1, enValueRegion.tree);
}
