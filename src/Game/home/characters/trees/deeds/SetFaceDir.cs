namespace Simple.BehaviorTree;

/// <summary>Turns somebody.</summary>
public class SetFaceDir : Deed<SetFaceDirCA>
{
    protected override enNodeState Do(SetFaceDirCA cfg)
    {
        var flip = GetValue(cfg.role)?.flipPart;
        if (cfg.changeType == enFaceChange.back)
            flip?.FlipBack();
        else
            flip?.SetDir(cfg.changeType == enFaceChange.right ? 1 : -1);
        return enNodeState.success;
    }
}
