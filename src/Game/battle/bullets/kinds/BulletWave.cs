/// <summary>Moves along the lane, optionally back and forth, and hits the units that it passes.</summary>
public class BulletWave(BulletWaveCA ca) : BulletBase(ca)
{
    private const long FarAhead_SN = 300000;

    private readonly List<Unit> _ignoreList = [];
    private int _playFrameIndex;
    private int _turnsLeft;
    private int _shakeFrame;
    private int _intervalFrame;

    public new BulletWaveCA ca => (BulletWaveCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        (_turnsLeft, _playFrameIndex, _shakeFrame, _intervalFrame) = (ca.reentrantCount, ca.durationFrame, 0, 0);
    }

    public override void RecyclePrivate()
    {
        _ignoreList.Clear();
        base.RecyclePrivate();
    }

    public override void SetTarget(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask)
    {
        base.SetTarget(target, targetXSN, targetYSN, targetZSN, targetMask);
        CountSpeed();
    }

    public override void CountSpeed()
    {
        var facing = (int)Owner!.direction;
        var isBack = Target is null ? facing < 0 : Owner.x_SN + facing * FarAhead_SN < x_SN;
        speedX_SN = isBack ? -ca.speedX_SN : ca.speedX_SN;
        speedX_SN += speedX_SN >= 1 ? GetBuffAdjust(true) : -GetBuffAdjust(true);
        _playFrameIndex += SafeMath.SafeNumberToInt(GetBuffAdjust(false));
        SetDirection();
        CountShakeY(true);
    }

    public override void UpdatePrivate()
    {
        if (--_playFrameIndex < 0 && !TurnBack())
        {
            Recycle();
            return;
        }
        if (--_shakeFrame < 0)
            CountShakeY(false);
        Move();
        UpdateHitTest();
        HandleHitTarget();
        base.UpdatePrivate();
    }

    public override void HitTest()
    {
        HitAround(x_SN + (ca.xlSN + ca.xrSN) / 2 * (int)direction, Math.Abs(ca.xlSN - ca.xrSN) / 2, _ignoreList);
        if (!ca.bRepeated)
            _ignoreList.AddRange(_hitTargetList);
    }

    private bool TurnBack()
    {
        if (--_turnsLeft < 0)
            return false;
        _playFrameIndex = ca.durationFrame;
        _ignoreList.Clear();
        speedX_SN = -speedX_SN;
        SetDirection();
        return true;
    }

    private void UpdateHitTest()
    {
        if (ca.intervalFrame > 0 && ++_intervalFrame < ca.intervalFrame)
            return;
        _intervalFrame = 0;
        HitTest();
    }

    // The same random number sets the vertical speed and its duration.
    private void CountShakeY(bool isStart)
    {
        if (ca.rangeSpeedY_SN == 0)
            return;
        var random = SafeMath.RandomSN();
        var speed = SafeMath.Multiplication(ca.rangeSpeedY_SN, random);
        if (!isStart)
            speedY_SN = speedY_SN < 1 ? speed : -speed;
        else if (SafeMath.RandomSN() >= 5001)
            speedY_SN = -speed;
        _shakeFrame = SafeMath.SafeNumberToInt(random * ca.rangeShakeFrame);
    }
}

/// <summary>The record of a wave along the lane.</summary>
public class BulletWaveCA : BulletBaseCA
{
    /// <summary>The duration in one direction, in steps.</summary>
    [Property("持续帧数")] public int durationFrame = 1;

    /// <summary>The edges of the area that it hits, relative to its position and direction.</summary>
    [Property("碰撞区左边界")] public long xlSN;

    [Property("碰撞区右边界")] public long xrSN;

    [Property("间隔时间")] public int intervalFrame;

    /// <summary>Hits the same units repeatedly, not just once in each direction.</summary>
    [Property("是否重复攻击")] public bool bRepeated;

    /// <summary>The number of times that it turns back.</summary>
    [Property("折返次数")] public int reentrantCount;

    /// <summary>The maximum vertical speed, and the maximum number of steps until it changes.</summary>
    [Property("Y轴速度范围")] public long rangeSpeedY_SN;

    [Property("Y轴移动帧数范围")] public int rangeShakeFrame;
}
