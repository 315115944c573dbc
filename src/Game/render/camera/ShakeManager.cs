/// <summary>Decides which of the battle's shakes are active, and returns their offsets for the camera and the UI.</summary>
public class ShakeManager : ManagerBase
{
    private Dictionary<string, ShakeEffectBase> _currentShake = null!;
    private ShakeEffectPreFrame? _currentShakePreFrame;
    private ShakeEffectPreFrame? _currentUIShakePreFrame;

    public override void Init()
    {
        base.Init();
        _currentShake = [];
    }

    public override void Clear()
    {
        _currentShake.Clear();
        base.Clear();
    }

    /// <summary>Registers a shake along one axis; false when a stronger one is active there.</summary>
    public bool Reg(ShakeEffectBase shake, bool isForceOverride)
    {
        if (shake.ca.isEnvShake)
            End(ref _currentShakePreFrame);
        if (shake.ca.isUIShake)
            End(ref _currentUIShakePreFrame);
        if (_currentShake.TryGetValue(shake.ca.axis, out var running))
        {
            if (!isForceOverride && shake.ca.amplitude <= Math.Abs(running.shakeMax))
                return false;
            running.Recycle();
        }
        _currentShake[shake.ca.axis] = shake;
        return true;
    }

    public void Unreg(ShakeEffectBase shake)
    {
        if (_currentShake.TryGetValue(shake.ca.axis, out var running) && running == shake)
            _currentShake.Remove(shake.ca.axis);
    }

    /// <summary>Registers a shake whose offsets are listed frame by frame; it ends all others.</summary>
    public bool Reg(ShakeEffectPreFrame shake)
    {
        foreach (var running in _currentShake.Values.ToArray())
            running.Recycle();
        _currentShake.Clear();
        if (shake.ca.isEnvShake)
        {
            End(ref _currentShakePreFrame);
            _currentShakePreFrame = shake;
        }
        else if (shake.ca.isUIShake)
        {
            End(ref _currentUIShakePreFrame);
            _currentUIShakePreFrame = shake;
        }
        return true;
    }

    public void Unreg(ShakeEffectPreFrame shake)
    {
        if (_currentShakePreFrame == shake)
            _currentShakePreFrame = null;
        if (_currentUIShakePreFrame == shake)
            _currentUIShakePreFrame = null;
    }

    /// <summary>The current offset along an axis.</summary>
    public double GetShake(string axis, bool isUIShake)
    {
        if (_currentShake.TryGetValue(axis, out var running))
            return running.shake;
        return (isUIShake ? _currentUIShakePreFrame : _currentShakePreFrame)?.shakeDic.GetValueOrDefault(axis) ?? 0;
    }

    public bool IsUIShake(string axis) => _currentShake.TryGetValue(axis, out var running) ? running.ca.isUIShake : _currentUIShakePreFrame is not null;

    public bool IsEnvShake(string axis) => _currentShake.TryGetValue(axis, out var running) ? running.ca.isEnvShake : _currentShakePreFrame is not null;

    /// <summary>Forgets all shakes; they run on without effect.</summary>
    public void ClearAllShake()
    {
        _currentShake.Clear();
        _currentShakePreFrame = _currentUIShakePreFrame = null;
    }

    private static void End(ref ShakeEffectPreFrame? shake)
    {
        var ended = shake;
        shake = null;
        ended?.Recycle();
    }
}
