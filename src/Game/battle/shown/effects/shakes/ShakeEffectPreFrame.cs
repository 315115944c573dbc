/// <summary>Shakes the camera or the battle's UI by an offset for each frame.</summary>
public class ShakeEffectPreFrame(ShakeEffectPreFrameCA ca) : EffectBase(ca)
{
    private static ShakeManager Shakes => Partner.Manager<ShakeManager>();

    /// <summary>The current offset by axis.</summary>
    public Dictionary<string, double> shakeDic = null!;

    private int _currentFrame;

    public new ShakeEffectPreFrameCA ca => (ShakeEffectPreFrameCA)base.ca;

    public override void Init()
    {
        base.Init();
        shakeDic = [];
    }

    public override void ExcutePrivate()
    {
        Shakes.Reg(this);
        shakeDic.Clear();
        _currentFrame = 0;
    }

    public override void UpdatePrivate()
    {
        if (_currentFrame < ca.shakeList.Count)
        {
            var row = ca.shakeList[_currentFrame++];
            shakeDic["x"] = row.shakeX;
            shakeDic["y"] = row.shakeY;
            shakeDic["z"] = row.shakeZ;
        }
        if (_currentFrame >= ca.shakeList.Count)
            OnEnd();
    }

    public override void RecyclePrivate()
    {
        Shakes.Unreg(this);
        base.RecyclePrivate();
    }
}

/// <summary>The record of a shake with an offset for each frame.</summary>
public class ShakeEffectPreFrameCA : EffectCA
{
    [Property("是否影响UI")] public bool isUIShake;
    [Property("是否影响场景")] public bool isEnvShake = true;
    [Property("震动列表", Columns = "shakeX#shakeY#shakeZ")] public List<ShakeEffectPreFrameFVO> shakeList = [];
}

/// <summary>The offset in one frame.</summary>
public class ShakeEffectPreFrameFVO
{
    [Property("X偏移值")] public double shakeX;
    [Property("Y偏移值")] public double shakeY;
    [Property("Z偏移值")] public double shakeZ;
}
