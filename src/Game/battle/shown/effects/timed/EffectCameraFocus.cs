/// <summary>Moves the battle's camera towards a place and back. A newer one takes over from the one before.</summary>
public class EffectCameraFocus(EffectCameraFocusCA ca) : EffectViewBase(ca)
{
    private CameraManager cameraManager = null!;
    private Vector3 target;
    private Vector3 goal;
    private Vector3 perFrameInDistance;
    private Vector3 perFrameOutDistance;
    private Vector3 curSpeed;
    private int moveForwardIndex;
    private int durationIndex;
    private int moveBackIndex;
    private bool isMove;
    private bool isRegistered;

    public new EffectCameraFocusCA ca => (EffectCameraFocusCA)base.ca;

    public override void Init()
    {
        base.Init();
        cameraManager = Partner.Manager<CameraManager>();
    }

    public override void InitParams()
    {
        base.InitParams();
        (moveForwardIndex, durationIndex, moveBackIndex) = (ca.moveFrame, ca.duration, ca.backFrame);
        (curSpeed, isMove) = (default, true);
    }

    public override void SetLocalPosition(float x, float y, float z)
    {
        base.SetLocalPosition(x, y, z);
        target = new(x + _variation.OffsetX, y + _variation.OffsetY, z);
    }

    public override void ExcutePrivate()
    {
        base.ExcutePrivate();
        cameraManager.RegFocus(this);
        isRegistered = true;
        var from = cameraManager.GetPosition();
        goal = target with { z = from.z - ca.focusPercent / 100f * (from.z - target.z) };
        perFrameInDistance = ca.moveFrame >= 1 ? (goal - from) / ca.moveFrame : default;
        perFrameOutDistance = ca.backFrame >= 1 ? (from - goal) / ca.backFrame : default;
        if (!ca.useDamp && ca.moveFrame < 1)
            SetCamera(goal);
    }

    public override void UpdatePrivate()
    {
        if (ca.useDamp)
            StepSmoothly();
        else
            StepEvenly();
    }

    public override void RecyclePrivate()
    {
        if (isRegistered)
            cameraManager.UnRegFocus();
        isRegistered = false;
        (target, perFrameInDistance, perFrameOutDistance) = (default, default, default);
        base.RecyclePrivate();
    }

    private void StepEvenly()
    {
        if (moveForwardIndex >= 1)
        {
            moveForwardIndex--;
            SetCamera(cameraManager.GetPosition() + perFrameInDistance);
        }
        else if (durationIndex >= 1)
            durationIndex--;
        else if (--moveBackIndex >= 0)
            SetCamera(cameraManager.GetPosition() + perFrameOutDistance);
        else
            EndAtHome();
    }

    private void StepSmoothly()
    {
        if (isMove)
            isMove = !Glide(goal, 0.05f);
        else if (durationIndex >= 1)
            durationIndex--;
        else if (Glide(cameraManager.mainCameraOriginPosition, 0.01f))
            EndAtHome();
    }

    /// <summary>One step of the way; true when the camera was already as near as it need be.</summary>
    private bool Glide(Vector3 to, float near)
    {
        var from = cameraManager.GetPosition();
        SetCamera(Damping.Step(from, to, ref curSpeed, (float)ca.smoothTime, (float)ca.maxSpeed, Clock.Delta));
        return MathF.Abs(from.z - to.z) < near;
    }

    private void EndAtHome()
    {
        SetCamera(cameraManager.mainCameraOriginPosition);
        OnEnd();
    }

    private void SetCamera(Vector3 place) => cameraManager.SetPosition(place.x, place.y, place.z, false, 0);
}

/// <summary>The record of a look at something: the way there, the stay and the way back.</summary>
public class EffectCameraFocusCA : EffectCA
{
    [Property("镜头移动帧数")] public int moveFrame;
    [Property("持续帧数")] public int duration;
    [Property("镜头返回帧数")] public int backFrame;

    /// <summary>How much of the way into the depth the camera goes, in percent.</summary>
    [Property("比例[0-100]")] public int focusPercent;

    /// <summary>Moves like something heavy in place of even steps.</summary>
    [Property("使用阻尼")] public bool useDamp;

    [Property("阻尼值")] public double smoothTime;
    [Property("速度上限")] public double maxSpeed;
}
