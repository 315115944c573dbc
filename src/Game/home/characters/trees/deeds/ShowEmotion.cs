namespace Simple.BehaviorTree;

/// <summary>Shows how the owner feels.</summary>
public class ShowEmotion : Deed<ShowEmotionCA>
{
    private enEmotionType sta;

    protected override void OnInitNode() => sta = enEmotionType.ready;

    protected override enNodeState Do(ShowEmotionCA cfg)
    {
        if (Me is not { stateMachine: { } states } me)
            return enNodeState.failure;
        if (sta == enEmotionType.ready)
        {
            me.facePart?.ResetFace();
            states.GotoState(enCharacterStates.emoj, (cfg.animeName, GetValue(cfg.still)));
            sta = enEmotionType.playing;
            return enNodeState.running;
        }
        if (!states.curState!.CanLeave(states.GetState(enCharacterStates.idle)))
            return enNodeState.running;
        sta = enEmotionType.ready;
        return enNodeState.success;
    }
}

/// <summary>A feeling to show.</summary>
public class ShowEmotionCA : NodeCA
{
    public string animeName = "";
    public Value<float> still = new(-1, enValueRegion.tree);
}
