/// <summary>Pushes the view of a unit that was hit, and moves it back.</summary>
public class RoleShakeEffect(RoleShakeEffectCA ca) : EffectBase(ca)
{
    private bool _isFinishHalf;
    private int _frameIndex;
    private float _xOffsetBase;

    public new RoleShakeEffectCA ca => (RoleShakeEffectCA)base.ca;

    /// <summary>The view's current offset, in the direction of the hit.</summary>
    public float xOffSet => _xOffsetBase * direction;

    /// <summary>The frames of each half, out and back.</summary>
    public int duration { get; private set; }

    public float xPerFrame { get; private set; }

    public override void InitParams()
    {
        base.InitParams();
        _isFinishHalf = false;
        _xOffsetBase = 0;
        SetParams(ca.duration, (float)ca.xPerFrame);
    }

    public void SetParams(int duration, float xPerFrame) => (_frameIndex, this.duration, this.xPerFrame) = (duration, duration, xPerFrame);

    public override void UpdatePrivate()
    {
        _xOffsetBase = _isFinishHalf ? Math.Max(_xOffsetBase - xPerFrame, 0) : _xOffsetBase + xPerFrame;
        if (--_frameIndex > 0)
            return;
        if (_isFinishHalf)
            OnEnd();
        _isFinishHalf = true;
        _frameIndex = duration;
    }

    public override void RecyclePrivate()
    {
        _owner?.RemoveRoleShakeEffect(this);
        base.RecyclePrivate();
    }
}

/// <summary>The record of a shake.</summary>
public class RoleShakeEffectCA : EffectCA
{
    [Property("X每帧偏移|单位是米，100倍像素")] public double xPerFrame = 1;

    /// <summary>The frames of each half, out and back.</summary>
    [Property("半程帧数")] public int duration = 1;
}
