/// <summary>A hit-stop: pauses the battle for a moment, such as after a heavy hit. If several overlap, the first to end resumes the battle.</summary>
public class EffectPause(EffectPauseCA ca) : EffectBase(ca)
{
    private static EffectManager EffectManager => Partner.Manager<EffectManager>();

    private int _frameIndex;
    private bool _isStarted;

    public new EffectPauseCA ca => (EffectPauseCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _frameIndex = 0;
        _isStarted = false;
    }

    public override void ExcutePrivate()
    {
        OEF.Instance.effectPause.Set(EffectManager, true);
        _isStarted = true;
        _frameIndex = ca.frame;
    }

    public override void UpdateUIEffectPrivate()
    {
        if (_isStarted && !OEF.Instance.isSysPause && --_frameIndex <= 0)
            OnEnd();
    }

    public override void RecyclePrivate()
    {
        OEF.Instance.effectPause.Set(EffectManager, false);
        EffectManager.EndPause();
        base.RecyclePrivate();
    }
}

/// <summary>The record of a hit-stop.</summary>
public class EffectPauseCA : EffectCA
{
    [Property("持续帧数")] public int frame;
}
