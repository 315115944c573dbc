/// <summary>Pauses the battle for a moment, as after a heavy hit. When there are several, the first to end lets the battle go on.</summary>
public class EffectPause(EffectPauseCA ca) : EffectBase(ca)
{
    private EffectManager _effectManager = null!;
    private int _frameIndex;
    private bool _isStarted;

    public new EffectPauseCA ca => (EffectPauseCA)base.ca;

    public override void Init()
    {
        base.Init();
        _effectManager = Partner.Manager<EffectManager>();
    }

    public override void InitParams()
    {
        base.InitParams();
        _frameIndex = 0;
        _isStarted = false;
    }

    public override void ExcutePrivate()
    {
        OEF.Instance.effectPause.Set(_effectManager, true);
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
        OEF.Instance.effectPause.Set(_effectManager, false);
        _effectManager.EndPause();
        base.RecyclePrivate();
    }
}

/// <summary>The record of a hit-stop.</summary>
public class EffectPauseCA : EffectCA
{
    [Property("持续帧数")] public int frame;
}
