namespace Plume;

// The panel's resources and animations.
public partial class LuaBehaviour
{
    public bool IsPlayAnimator;
    public bool IsSelectPlayAnimator;
    public string animatorControllerPath = "";
    public Animator? _animator_select;
    public Action? _animatorSelectCompleteCallBack;

    private Animator? _animator;
    private Action? _animatorCompleteCallBack;
    private string _animatorName = "";

    public void LoadDefaultRes()
    {
        LoadSplitTemplateDefaultRes(Owner, this);
        if (animatorControllerPath != "" && _animator is not null)
            _animator.Source = Resources?.GetRes<TextAsset>(animatorControllerPath, this);
    }

    /// <summary>Loads the resources of all widgets from an object down; the panel keeps them loaded.</summary>
    public void LoadSplitTemplateDefaultRes(SceneObject root, LuaBehaviour panel) => WidgetPrefixes.Walk(root, WidgetUse.Load, widget =>
    {
        widget.root = panel;
        widget.LoadDefaultRes();
    });

    /// <summary>Releases what was loaded. What the template itself brings along stays, and moves from its start when the panel opens again.</summary>
    public void ReleaseRes()
    {
        if (animatorControllerPath != "")
        {
            Resources?.UnloadRes(animatorControllerPath, false, this);
            if (Alive(_animator))
                _animator.Source = null;
        }
        WidgetPrefixes.Walk(Owner, WidgetUse.Release, static widget => widget.ReleaseRes());
        foreach (var animator in Owner.GetAllBelow<Animator>(includeInactive: true))
            animator.Rewind();
    }

    /// <summary>Plays an animation of the panel, or continues it if it is already playing. The callback runs at its end.</summary>
    public void PlayAnim(string name, Action? onComplete = null, float speed = 1)
    {
        if (_animator is null)
            return;
        _animator.Speed = speed;
        if (IsPlayAnimator && _animator.StateName == name && _animator.NormalizedTime < 1)
            (_animator.Enabled, _animatorName, _animatorCompleteCallBack) = (true, name, onComplete);
        else
            PlayAnimOnce(name, onComplete);
    }

    /// <summary>Plays an animation of the panel from its start, at the present speed.</summary>
    public void PlayAnimOnce(string name, Action? onComplete = null)
    {
        if (_animator is null)
            return;
        // A missing animation never ends, so its callback would never run.
        if (!_animator.Has(name))
        {
            Log.Warning($"{this}的animator：{name}没有runtimeAnimatorController：{animatorControllerPath}，请检查程序或者素材，已跳过动画直接执行回调");
            onComplete?.Invoke();
            return;
        }
        _animator.Enabled = true;
        _animatorName = name;
        _animator.PlayFromStart(name);
        IsPlayAnimator = true;
        _animatorCompleteCallBack = onComplete;
    }

    /// <summary>Plays an animation of a widget; an event in the clip runs the callback.</summary>
    public void SelectPlayAnim(UIBase uiBase, string name, Action? onComplete = null)
    {
        PlayApart(uiBase.Owner, name, onComplete);
        _animatorSelectCompleteCallBack = onComplete;
    }

    /// <summary>Plays an animation of the panel; an event in the clip runs the callback.</summary>
    public void PlayAnimCallBack(string name, Action? onCallBack = null) => PlayApart(Owner, name, onCallBack);

    /// <summary>Restarts the panel's animator, so that it also finds objects that were added later.</summary>
    public void RefreshAnimator() => _animator?.Rewind();

    public void SetEnableAnimator(bool isEnabled)
    {
        if (_animator is not null)
            _animator.Enabled = isEnabled;
        if (_animator_select is not null)
            _animator_select.Enabled = isEnabled;
    }

    private void PlayApart(SceneObject thing, string name, Action? callback)
    {
        if (thing.Get<UIAnimator>() is { } companion)
        {
            companion.SetCallBack(callback);
            companion.SetCanvasGroup(_canvasGroup);
        }
        if (thing.Get<Animator>() is { } animator)
        {
            _animator_select = animator;
            animator.Enabled = true;
            animator.Play(name);
        }
        IsSelectPlayAnimator = true;
    }

    private void CheckAnimation()
    {
        if (!IsPlayAnimator || _animator is null || _animator.NormalizedTime < 1 || _animator.StateName != _animatorName)
            return;
        IsPlayAnimator = false;
        _animatorCompleteCallBack?.Invoke();
    }
}
