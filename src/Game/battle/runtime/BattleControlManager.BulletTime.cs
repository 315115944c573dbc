public partial class BattleControlManager
{
    /// <summary>How far views move their figures in one pass of slow motion, in seconds.</summary>
    public float bulletTimeTweenTime;

    private bool _isBulletTime;
    private bool _isBulletTimeStopping;
    private bool _isLogicalFrame;
    private int _bulletTimeFrameIndex;

    /// <summary>Slow motion: the battle moves in one pass of many.</summary>
    public bool isBulletTime => _isBulletTime;

    /// <summary>The pass between two moves of the battle, from 1 on.</summary>
    public int bulletTimeFrameIndex => _bulletTimeFrameIndex;

    /// <summary>In slow motion: the battle moves in this pass.</summary>
    public bool isLogicalFrame => _isLogicalFrame;

    private static int Delay => GameSetting.Instance.bulletTimeDelayFrame;

    public void CardMouseDown(CardWithCost? cardContainer)
    {
        if (currentState == State.Fight)
            SetBulletTimeActive(true);
    }

    /// <summary>Starts slow motion at once, or ends it with the next move of the battle.</summary>
    public void SetBulletTimeActive(bool isBulletTime)
    {
        _isBulletTimeStopping = !isBulletTime;
        if (!isBulletTime)
            return;
        _isBulletTime = true;
        _isLogicalFrame = true;
        _bulletTimeFrameIndex = Delay;
    }

    private void InitBulletTime()
    {
        _isLogicalFrame = _isBulletTime = _isBulletTimeStopping = false;
        bulletTimeTweenTime = GameSetting.Instance.frameTime / Delay;
    }

    private void BulletTimeHandler()
    {
        if (!_isBulletTime)
            return;
        _isLogicalFrame = false;
        if (++_bulletTimeFrameIndex <= Delay)
            return;
        _bulletTimeFrameIndex = 1;
        _isLogicalFrame = true;
        if (_isBulletTimeStopping)
            _isBulletTime = false;
    }
}
