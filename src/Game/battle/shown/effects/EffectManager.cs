/// <summary>Holds the current hit-stop.</summary>
public class EffectManager : ManagerBase
{
    private EffectPause? _currentEffectPause;

    public override void InitParams()
    {
        base.InitParams();
        EndPause();
    }

    public override void Clear()
    {
        EndPause();
        base.Clear();
    }

    /// <summary>Registers a hit-stop and ends the one before.</summary>
    public void RegPauseEffect(EffectPause effect)
    {
        EndPause();
        _currentEffectPause = effect;
    }

    internal void EndPause()
    {
        var pause = _currentEffectPause;
        _currentEffectPause = null;
        pause?.Recycle();
    }
}
