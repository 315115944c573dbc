namespace Simple.BehaviorTree;

/// <summary>Shows how the owner feels.</summary>
public class ShowEmotion : Deed<ShowEmotionCA>
{
    private enEmotionType _sta;

    protected override void OnInitNode() => _sta = enEmotionType.ready;

    protected override enNodeState Do(ShowEmotionCA cfg)
    {
        if (Me is not { stateMachine: { } states } me)
            return enNodeState.failure;
        if (_sta == enEmotionType.ready)
        {
            me.facePart?.ResetFace();
            states.GotoState(enCharacterStates.emoj, (cfg.animeName, GetValue(cfg.still)));
            _sta = enEmotionType.playing;
            return enNodeState.running;
        }
        if (!states.curState!.CanLeave(states.GetState(enCharacterStates.idle)))
            return enNodeState.running;
        _sta = enEmotionType.ready;
        return enNodeState.success;
    }
}

/// <summary>A feeling to show.</summary>
public class ShowEmotionCA : NodeCA
{
    public string animeName = "";
    public Value<float> still = new(-1, enValueRegion.tree);
}
