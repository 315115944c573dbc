namespace Simple.BehaviorTree;

/// <summary>Changes the owner's face.</summary>
public class ChangeFace : Deed<ChangeFaceCA>
{
    protected override enNodeState Do(ChangeFaceCA cfg)
    {
        Me?.facePart?.ChangeFace(cfg.anime.ToString(), cfg.time);
        return Tell(Me is not null);
    }
}
