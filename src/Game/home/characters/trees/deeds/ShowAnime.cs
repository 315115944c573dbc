namespace Simple.BehaviorTree;

/// <summary>Plays an animation of a character.</summary>
public class ShowAnime : Deed<ShowAnimeCA>
{
    private enEmotionType _stage;

    protected override void OnInitNode() => _stage = enEmotionType.ready;

    protected override enNodeState Do(ShowAnimeCA cfg)
    {
        if (GetValue(cfg.target) is not { isRecycled: false, stateMachine: { } states } target)
            return enNodeState.failure;
        if (GetValue(cfg.resetFace))
            target.facePart?.ResetFace();
        if (_stage == enEmotionType.ready)
        {
            states.GotoState(enCharacterStates.emoj, (cfg.animeName, GetValue(cfg.still)));
            if (!GetValue(cfg.isKeep))
                return enNodeState.success;
            _stage = enEmotionType.playing;
            return enNodeState.running;
        }
        var isOver = target.IsIn(enCharacterStates.idle) || target.IsIn(enCharacterStates.emoj) && states.curState!.CanLeave(states.GetState(enCharacterStates.idle));
        if (!isOver)
            return enNodeState.running;
        _stage = enEmotionType.ready;
        return enNodeState.success;
    }
}

/// <summary>The character, its animation, and how long it lasts.</summary>
public class ShowAnimeCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.tree);
    public string animeName = "";
    public Value<float> still = new(-1, enValueRegion.tree);
    public Value<bool> isKeep = new(true, enValueRegion.constant);
    public Value<bool> resetFace = new(false, enValueRegion.constant);
}
