using Plume;

/// <summary>Lets an object's animation tell the panel that it is over, and close the panel to the pointer while it runs. The clips call it by name.</summary>
public class UIAnimator : UIBase
{
    public Animator? animator;

    private Action? _animatorCompleteCallBack;
    private CanvasGroup? _canvasGroup;

    public void SetCallBack(Action? onComplete) => _animatorCompleteCallBack = Guarded(onComplete);

    public void SetCanvasGroup(CanvasGroup? canvasGroup) => _canvasGroup = canvasGroup;

    /// <summary>Calls back, once.</summary>
    public void SetAnimatorCallBack()
    {
        var callback = _animatorCompleteCallBack;
        _animatorCompleteCallBack = null;
        callback?.Invoke();
    }

    public void SetRaycastLock() => SetRaycast(false);

    public void SetRaycastUnLock() => SetRaycast(true);

    /// <summary>Brings the present state to rest and stops.</summary>
    public void SetDisEnableAnimator()
    {
        if (animator is null)
            return;
        animator.Advance(animator.NormalizedTime);
        animator.Enabled = false;
    }

    // A clip's companion is no widget of a view: it is set up only when one of its widget's operations is used.
    protected override void OnCreated() => animator = Owner.Get<Animator>();

    protected override void OnEnabled()
    {
        if (animator is not null)
            animator.Enabled = true;
    }

    private void SetRaycast(bool isOn)
    {
        if (Alive(_canvasGroup))
            _canvasGroup.CatchesPointer = isOn;
    }
}
