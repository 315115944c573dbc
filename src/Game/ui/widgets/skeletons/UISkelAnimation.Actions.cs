namespace Plume;

// What the figure does, and the callbacks at its end.
public partial class UISkelAnimation
{
    private const string Rest = "idle";

    /// <summary>Runs when a click's or a prepared animation is over.</summary>
    public Action? clickAction;

    /// <summary>Runs when an animation of <see cref="SetAction"/> is over; a later one that repeats runs it after its first round.</summary>
    public Action? onComplete;

    private bool _isClick;
    private bool _prepareAniUsed;
    private string _animName = "";
    private Skeleton? _heard;
    private bool _tellsComplete;
    private bool _tellsClick;

    // A request for a figure that isn't there yet. It is kept: every later figure begins with it.
    private (string Name, bool IsLoop, bool IsNow, Action? CallBack)? _skelChangedCallback;

    /// <summary>Shows another figure; no path shows none.</summary>
    public void SetData(string path, string animName, bool isLoop)
    {
        Init();
        if (_skeletonAnimation is null || path == _currentResPath && (path == "" || Alive(_skeletonAnimation.Data)))
            return;
        _isClick = _tellsClick = false;
        if (_resManager is null)
            return;
        _skeletonAnimation.Data = _resManager.GetSkeletonData(path, isBattleUI ? null : root);
        _currentResPath = path;
        _isSkelChanged = true;
        if (string.IsNullOrEmpty(animName))
            return;
        _animName = animName;
        SetAction(animName, isLoop, true, null);
        // Otherwise the figure would show at rest until the next step.
        _skeletonAnimation.Skeleton?.Play(animName, isLoop, 0);
    }

    /// <summary>Plays an animation now, or when the present one is over, and calls back at its end.</summary>
    public void SetAction(string aniName, bool isLoop, bool isChangeImmediately, Action? callBack = null)
    {
        Init();
        if (_isSkelChanged)
        {
            _skelChangedCallback = (aniName, isLoop, isChangeImmediately, callBack);
            return;
        }
        if (_skeletonAnimation?.Skeleton is not { } skeleton || !(isChangeImmediately ? skeleton.Play(aniName, isLoop) : skeleton.PlayNext(aniName, isLoop)))
            return;
        if (!isLoop)
            onComplete = Guarded(callBack);
        _animName = aniName;
        _tellsComplete = true;
        Listen(skeleton);
    }

    /// <summary>Plays what a click does; false while the last one still plays.</summary>
    public bool SetClickAction(string aniName, Action? action)
    {
        Init();
        if (_isClick)
            return false;
        if (_skeletonAnimation?.Skeleton?.Data.FindAnimation(aniName) is null)
            return true;
        _isClick = true;
        clickAction = Guarded(action);
        PlayClick(aniName);
        return true;
    }

    /// <summary>Plays an animation with the next step and calls back at its end.</summary>
    public void SetPrepareAniAction(string aniName, Action? action)
    {
        clickAction = Guarded(action);
        _animName = aniName;
        _prepareAniUsed = true;
    }

    /// <summary>Lets the figure come to rest within a second.</summary>
    public void StopAction()
    {
        Init();
        _skeletonAnimation?.Skeleton?.Stop(1);
    }

    private void BeginFigure()
    {
        _isSkelChanged = false;
        if (_skeletonAnimation is null || !Alive(_skeletonAnimation.Data))
            return;
        if (_skelChangedCallback is var (name, isLoop, isNow, callBack))
            SetAction(name, isLoop, isNow, callBack);
        else
            SetAction(_animName = _animName == "" ? Rest : _animName, true, true);
        _bUpdate = true;
    }

    private void BeginPrepared()
    {
        _prepareAniUsed = false;
        PlayClick(_animName);
    }

    private void PlayClick(string aniName)
    {
        SetAction(aniName, false, true);
        _tellsClick = true;
    }

    private void Listen(Skeleton skeleton)
    {
        if (_heard == skeleton)
            return;
        _heard = skeleton;
        skeleton.Completed += () =>
        {
            if (_heard == skeleton)
                Complete(skeleton);
        };
    }

    // An animation that waits for its turn isn't over when the one before it is.
    private void Complete(Skeleton skeleton)
    {
        if (skeleton.Animation != skeleton.Data.FindAnimation(_animName))
            return;
        if (_tellsComplete)
        {
            _tellsComplete = false;
            onComplete?.Invoke();
        }
        if (!_tellsClick)
            return;
        _tellsClick = false;
        _isClick = false;
        clickAction?.Invoke();
    }
}
