namespace Plume;

// The figure's animations, and the callbacks at their ends.
public partial class UISkelAnimation
{
    private const string Rest = "idle";

    /// <summary>Runs when an animation of <see cref="SetClickAction"/> or <see cref="SetPrepareAniAction"/> ends.</summary>
    public Action? clickAction;

    /// <summary>Runs when an animation of <see cref="SetAction"/> ends; if a looping one follows, after its first loop.</summary>
    public Action? onComplete;

    private bool _isClickPlaying;
    private bool _isPrepared;
    private string _animation = "";
    private Skeleton? _heard;

    /// <summary>The animation whose end runs <see cref="onComplete"/>.</summary>
    private SkeletonAnimation? _awaited;

    private bool _tellsClick;

    // A request that was made before the figure was ready. It is kept: every later figure starts with it.
    private (string Name, bool IsLoop, bool IsNow, Action? CallBack)? _firstAction;

    /// <summary>Shows another figure; an empty path shows none.</summary>
    public void SetData(string path, string animation, bool isLoop)
    {
        Init();
        if (_skeletonAnimation is null || path == _currentResPath && (path == "" || Alive(_skeletonAnimation.Data)))
            return;
        _isClickPlaying = _tellsClick = false;
        _awaited = null;
        if (_resManager is null)
            return;
        _skeletonAnimation.Data = _resManager.GetSkeletonData(path, isBattleUI ? null : root);
        _currentResPath = path;
        _isSkelChanged = true;
        if (string.IsNullOrEmpty(animation))
            return;
        _animation = animation;
        SetAction(animation, isLoop, true, null);
        // Otherwise the setup pose would show until the next step.
        _skeletonAnimation.Skeleton?.Play(animation, isLoop, 0);
    }

    /// <summary>Plays an animation, immediately or after the present one. The callback runs at its end, unless it loops.</summary>
    public void SetAction(string animation, bool isLoop, bool isChangeImmediately, Action? callBack = null)
    {
        Init();
        if (_isSkelChanged)
        {
            _firstAction = (animation, isLoop, isChangeImmediately, callBack);
            return;
        }
        if (_skeletonAnimation?.Skeleton is not { } skeleton || !(isChangeImmediately ? skeleton.Play(animation, isLoop) : skeleton.PlayNext(animation, isLoop)))
            return;
        if (!isLoop)
            onComplete = Guarded(callBack);
        _animation = animation;
        _awaited = skeleton.Data.FindAnimation(animation);
        Listen(skeleton);
    }

    /// <summary>Plays an animation in response to a click. Returns false if the last one is still playing.</summary>
    public bool SetClickAction(string animation, Action? action)
    {
        Init();
        if (_isClickPlaying)
            return false;
        if (_skeletonAnimation?.Skeleton?.Data.FindAnimation(animation) is null)
            return true;
        _isClickPlaying = true;
        clickAction = Guarded(action);
        PlayClick(animation);
        return true;
    }

    /// <summary>Plays an animation from the next step on. The callback runs at its end.</summary>
    public void SetPrepareAniAction(string animation, Action? action)
    {
        clickAction = Guarded(action);
        _animation = animation;
        _isPrepared = true;
    }

    /// <summary>Ends the animation; the figure returns to its setup pose within a second.</summary>
    public void StopAction()
    {
        Init();
        _skeletonAnimation?.Skeleton?.Stop(1);
        // Otherwise the figure would take no further click.
        TellEnd(isAwaited: true);
    }

    private void BeginFigure()
    {
        _isSkelChanged = false;
        if (_skeletonAnimation is null || !Alive(_skeletonAnimation.Data))
            return;
        if (_firstAction is var (name, isLoop, isNow, callBack))
            SetAction(name, isLoop, isNow, callBack);
        else
            SetAction(_animation = _animation == "" ? Rest : _animation, true, true);
        _isMoving = true;
    }

    private void BeginPrepared()
    {
        _isPrepared = false;
        PlayClick(_animation);
    }

    private void PlayClick(string animation)
    {
        SetAction(animation, false, true);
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
                TellEnd(skeleton.Animation == _awaited);
        };
    }

    /// <param name="isAwaited">False if the requested animation is still queued behind the one that has ended. A click's is never queued.</param>
    private void TellEnd(bool isAwaited)
    {
        if (isAwaited && _awaited is not null)
        {
            _awaited = null;
            onComplete?.Invoke();
        }
        if (!_tellsClick)
            return;
        _tellsClick = false;
        _isClickPlaying = false;
        clickAction?.Invoke();
    }
}
