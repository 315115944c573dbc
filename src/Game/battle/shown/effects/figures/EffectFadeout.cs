/// <summary>Replaces its owner's view by a distortion shader until the effect is removed.</summary>
public class EffectFadeout(EffectFadeoutCA ca) : EffectSkelAlphaBase(ca)
{
    private int _curFrame;

    public new EffectFadeoutCA ca => (EffectFadeoutCA)base.ca;

    protected override string matResUrl => "Shader/Skel/DistortionGrabMat";

    public override void InitParams()
    {
        base.InitParams();
        _curFrame = 0;
    }

    public override void ExcutePrivate()
    {
        base.ExcutePrivate();
        if (!TakeFigure())
            throw new InvalidOperationException($"{ca.DebugName()} needs an owner with a figure.");
        Values!.Set("_DistortStrength", (float)ca.strength);
        Values.Set("_DistortVelocity", (float)ca.velocity);
    }

    public override void UpdatePrivate()
    {
        FollowForm();
        Render();
        Values?.Set("_OffsetTime", GameSetting.Instance.frameTime * ++_curFrame);
    }
}

/// <summary>The record of a distorted view.</summary>
public class EffectFadeoutCA : EffectCA
{
    [Property("强度")] public double strength = 1;
    [Property("速度")] public double velocity = 1;
}
