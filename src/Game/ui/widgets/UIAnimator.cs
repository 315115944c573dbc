using Plume;

/// <summary>Receives the events of an object's animation clips, which call its methods by name: they run a callback or block the pointer.</summary>
public class UIAnimator : UIBase
{
    public Animator? animator;

    private Action? _animatorCompleteCallBack;
    private CanvasGroup? _canvasGroup;
    private bool _isLocked;

    public void SetCallBack(Action? onComplete) => _animatorCompleteCallBack = Guarded(onComplete);

    /// <summary>Sets what the next clip locks.</summary>
    public void SetCanvasGroup(CanvasGroup? canvasGroup)
    {
        EndLock();
        _canvasGroup = canvasGroup;
    }

    /// <summary>Runs the callback, only once.</summary>
    public void SetAnimatorCallBack()
    {
        var callback = _animatorCompleteCallBack;
        _animatorCompleteCallBack = null;
        callback?.Invoke();
    }

    public void SetRaycastLock() => SetRaycast(false);

    public void SetRaycastUnLock() => SetRaycast(true);

    /// <summary>Applies the present state of the animation and disables the animator.</summary>
    public void SetDisEnableAnimator()
    {
        if (animator is null)
            return;
        animator.Advance(animator.NormalizedTime);
        animator.Enabled = false;
    }

    // It isn't part of a view, so it is initialised only when one of its widget methods is used.
    protected override void OnCreated() => animator = Owner.Get<Animator>();

    protected override void OnEnabled()
    {
        if (animator is not null)
            animator.Enabled = true;
    }

    protected override void OnDisabled() => EndLock();

    // A clip that is cut off doesn't reach its event that unlocks the panel.
    private void EndLock()
    {
        if (_isLocked)
            SetRaycastUnLock();
    }

    private void SetRaycast(bool isOn)
    {
        _isLocked = !isOn;
        if (Alive(_canvasGroup))
            _canvasGroup.CatchesPointer = isOn;
    }
}
