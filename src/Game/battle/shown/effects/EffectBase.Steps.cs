public partial class EffectBase
{
    /// <summary>The effect continues while a hit-stop, a film or another pause stops the battle.</summary>
    protected bool _isCantPauseByEffectPause;

    private bool _hasRun;
    private bool _isDelay;
    private int _delayFrame;

    /// <summary>The effect is over and will be recycled at its next step.</summary>
    public bool isEnd { get; private set; }

    public bool isCantPauseByEffectPause { set => _isCantPauseByEffectPause = value; }

    /// <summary>Starts the effect, immediately or after its delay.</summary>
    public void Excute()
    {
        if (_isDelay)
        {
            SetActive(false);
            return;
        }
        if (!ca.factory!.Causes.Enter(this))
        {
            OnEnd();
            return;
        }
        try
        {
            ExcutePrivate();
        }
        catch
        {
            // Nothing else would end an effect that hasn't started.
            OnEnd();
            throw;
        }
        finally
        {
            ca.factory.Causes.Leave();
        }
        if (isRecycled)
            return;
        _hasRun = true;
        SetActive(true);
    }

    /// <summary>Sets the delay in steps between the start and the call of <see cref="Excute"/>.</summary>
    public void SetDelayFrame(int delayFrame)
    {
        _delayFrame = delayFrame;
        _isDelay |= delayFrame > 0;
    }

    /// <summary>Runs when the effect starts.</summary>
    public virtual void ExcutePrivate() { }

    /// <summary>Runs in each step after the start, once the effect has followed its owner.</summary>
    public virtual void UpdatePrivate() { }

    /// <summary>Runs once in every fixed step, even during pauses.</summary>
    public virtual void UpdateUIEffectPrivate() { }

    protected void OnEnd() => isEnd = true;

    private void ResetSteps()
    {
        isEnd = _hasRun = _isDelay = false;
        _delayFrame = 0;
        _isCantPauseByEffectPause = ca.isCantPauseByEffectPause;
    }

    // Runs with the battle, but not while it is paused.
    private void Update()
    {
        using var shown = new ShownScope(true);
        if (isEnd)
            Recycle();
        else if (!_isCantPauseByEffectPause)
            Step();
    }

    private void UpdateUIEffect()
    {
        using var shown = new ShownScope(true);
        if (isEnd)
        {
            Recycle();
            return;
        }
        if (_isCantPauseByEffectPause)
        {
            Step();
            if (!_hasRun || isRecycled)
                return;
        }
        // Otherwise an effect on a canvas could end before its delay does.
        if (!_isDelay)
            UpdateUIEffectPrivate();
    }

    private void Step()
    {
        if (_isDelay && --_delayFrame < 0)
        {
            _isDelay = false;
            Excute();
        }
        if (!_hasRun || isRecycled)
            return;
        Follow();
        if (!isRecycled)
            UpdatePrivate();
    }

    private void Follow()
    {
        if (!ca.isFollow && !ca.isFollowByFootPoint)
            return;
        if (_owner is not { isAlive: true } owner)
        {
            Recycle();
            return;
        }
        var place = ca.isFollowByFootPoint ? owner.GetUnitOffsetPosition().ExchangeToVector3() : HitPointOf(owner);
        SetPosition(place.x, place.y, SafeMath.SafeNumberToFloat(owner.z_SN));
        SetDirection(owner.direction);
    }

    private Vector3 HitPointOf(Unit owner)
    {
        if (owner.view is not { } view)
            return owner.GetHitPoint().ExchangeToVector3();
        var point = view.GetSustainEffectPoint();
        if (ca.isCountStateY)
            point.y += SafeMath.SafeNumberToFloat(owner.yOffset_SN);
        return point;
    }
}
