public partial class BattleControlManager
{
    /// <summary>In slow motion: the animation time of each step, in seconds.</summary>
    public float bulletTimeTweenTime;

    private bool _isBulletTime;
    private bool _isBulletTimeStopping;

    /// <summary>In slow motion, the battle advances only every few steps.</summary>
    public bool isBulletTime => _isBulletTime;

    /// <summary>The number of the step since the last battle frame, from 1.</summary>
    public int bulletTimeFrameIndex { get; private set; }

    /// <summary>In slow motion: the battle advances in this step.</summary>
    public bool isLogicalFrame { get; private set; }

    private static int Delay => GameSetting.Instance.bulletTimeDelayFrame;

    public void CardMouseDown(CardWithCost? cardContainer)
    {
        if (currentState == State.Fight)
            SetBulletTimeActive(true);
    }

    /// <summary>Starts slow motion immediately, or ends it with the next battle frame.</summary>
    public void SetBulletTimeActive(bool isBulletTime)
    {
        _isBulletTimeStopping = !isBulletTime;
        if (!isBulletTime)
            return;
        _isBulletTime = true;
        isLogicalFrame = true;
        bulletTimeFrameIndex = Delay;
    }

    private void InitBulletTime()
    {
        isLogicalFrame = _isBulletTime = _isBulletTimeStopping = false;
        bulletTimeTweenTime = GameSetting.Instance.frameTime / Delay;
    }

    private void BulletTimeHandler()
    {
        if (!_isBulletTime)
            return;
        isLogicalFrame = false;
        if (++bulletTimeFrameIndex <= Delay)
            return;
        bulletTimeFrameIndex = 1;
        isLogicalFrame = true;
        if (_isBulletTimeStopping)
            _isBulletTime = false;
    }
}
