namespace Plume;

// The figure's animations, and the callbacks at their ends.
public partial class UISkelAnimation
{
    private const string Rest = "idle";

    /// <summary>Runs when an animation of <see cref="SetClickAction"/> or <see cref="SetPrepareAniAction"/> ends.</summary>
    public Action? clickAction;

    /// <summary>Runs when an animation of <see cref="SetAction"/> ends; if a looping one follows, after its first loop.</summary>
    public Action? onComplete;

    private bool _isClick;
    private bool _prepareAniUsed;
    private string _animName = "";
    private Skeleton? _heard;
    private bool _tellsComplete;
    private bool _tellsClick;

    // A request that was made before the figure was ready. It is kept: every later figure starts with it.
    private (string Name, bool IsLoop, bool IsNow, Action? CallBack)? _skelChangedCallback;

    /// <summary>Shows another figure; an empty path shows none.</summary>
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
        // Otherwise the setup pose would show until the next step.
        _skeletonAnimation.Skeleton?.Play(animName, isLoop, 0);
    }

    /// <summary>Plays an animation, immediately or after the present one. The callback runs at its end, unless it loops.</summary>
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

    /// <summary>Plays an animation in response to a click. Returns false if the last one is still playing.</summary>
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

    /// <summary>Plays an animation from the next step on. The callback runs at its end.</summary>
    public void SetPrepareAniAction(string aniName, Action? action)
    {
        clickAction = Guarded(action);
        _animName = aniName;
        _prepareAniUsed = true;
    }

    /// <summary>Ends the animation; the figure returns to its setup pose within a second.</summary>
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

    // If an animation is queued, the one before it ends first.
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
