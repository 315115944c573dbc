/// <summary>Shakes a camera's viewport for a moment.</summary>
public class CameraShaker : Component
{
    private const float ShakeDelta = 0.005f;

    private Camera _selfCamera = null!;
    private Rect _defaultRect;
    private float _timer;
    private float _frameTime;

    /// <summary>The most recently created one.</summary>
    public static CameraShaker? Inst;

    public float shakeLevel = 3;

    /// <summary>Seconds.</summary>
    public float shakeTime = 0.15f;

    /// <summary>Random offsets per second.</summary>
    public float shakeFps = 45;

    public bool isshakeCamera { get; private set; }

    public void shake() => isshakeCamera = true;

    protected override void OnCreated()
    {
        (Inst, _selfCamera) = (this, Owner.Get<Camera>()!);
        _defaultRect = _selfCamera.View;
        Rest();
    }

    protected override void OnFrame()
    {
        if (!isshakeCamera)
            return;
        _timer -= Clock.Delta;
        if (_timer <= 0)
        {
            Rest();
            _selfCamera.View = _defaultRect;
            return;
        }
        _frameTime += Clock.Delta;
        if (_frameTime < 1 / shakeFps)
            return;
        _frameTime -= 1 / shakeFps;
        float Jerk() => ShakeDelta * shakeLevel * (Random.Shared.NextSingle() - 0.5f);
        _selfCamera.View = new(_defaultRect.x + Jerk(), _defaultRect.y + Jerk(), _defaultRect.width, _defaultRect.height);
    }

    private void Rest() => (_timer, _frameTime, isshakeCamera) = (shakeTime, 1 / shakeFps, false);
}
