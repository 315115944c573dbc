/// <summary>Jerks a camera's picture about for a moment.</summary>
public class CameraShaker : Component
{
    private const float shakeDelta = 0.005f;

    private Camera selfCamera = null!;
    private Rect DefaultRect;
    private float timer;
    private float frameTime;

    /// <summary>The one that was made last.</summary>
    public static CameraShaker? Inst;

    public float shakeLevel = 3;

    /// <summary>Seconds.</summary>
    public float shakeTime = 0.15f;

    /// <summary>Jerks a second.</summary>
    public float shakeFps = 45;

    public bool isshakeCamera { get; private set; }

    public void shake() => isshakeCamera = true;

    protected override void OnCreated()
    {
        (Inst, selfCamera) = (this, Owner.Get<Camera>()!);
        DefaultRect = selfCamera.View;
        Rest();
    }

    protected override void OnFrame()
    {
        if (!isshakeCamera)
            return;
        timer -= Clock.Delta;
        if (timer <= 0)
        {
            Rest();
            selfCamera.View = DefaultRect;
            return;
        }
        frameTime += Clock.Delta;
        if (frameTime < 1 / shakeFps)
            return;
        frameTime -= 1 / shakeFps;
        float Jerk() => shakeDelta * shakeLevel * (Random.Shared.NextSingle() - 0.5f);
        selfCamera.View = new(DefaultRect.x + Jerk(), DefaultRect.y + Jerk(), DefaultRect.width, DefaultRect.height);
    }

    private void Rest() => (timer, frameTime, isshakeCamera) = (shakeTime, 1 / shakeFps, false);
}
