using System.Text;

/// <summary>A number that slides in, jumps whenever it grows, and fades when it hasn't grown for a while.</summary>
public abstract class CountRow
{
    private const float OutsideX = 600;
    private const float FadeInTime = 0.166f;
    private const float FadeOutTime = 0.1f;
    private const float ShakeTime = 0.033f;

    public bool isShow;

    /// <summary>The row is fading out.</summary>
    public bool isFadeOut;

    protected readonly SceneObject _sceneObject;
    protected readonly Label _countNum;

    /// <summary>The row's place on the screen.</summary>
    protected Vector2 _goPos;

    protected int _currentNum;
    protected int _targetNum;

    /// <summary>Steps since the number grew last.</summary>
    protected int _durationIndex;

    private readonly int _duration;
    private readonly RectLayout _rectTransform;
    private readonly SceneObject _layout;
    private readonly CanvasGroup _canvasGroup;
    private readonly Vector3 _layoutOrigin;
    private readonly StringBuilder _builder = new(100);
    private Sequence? _layoutSequence;

    protected CountRow(SceneObject sceneObject, int duration, string layout, string count, CanvasGroup group)
    {
        (_sceneObject, _duration, _canvasGroup) = (sceneObject, duration, group);
        _rectTransform = sceneObject.Rect!;
        _goPos = _rectTransform.AnchoredPosition;
        _layout = sceneObject.Part(layout);
        _countNum = sceneObject.Part<Label>(count);
        _layoutOrigin = _layout.LocalPosition;
        SetActive(false);
        Reset();
    }

    /// <summary>How large the number becomes for a moment, and how long that takes.</summary>
    protected abstract (float Scale, float Seconds) Pulse { get; }

    public void SetActive(bool isActive)
    {
        _sceneObject.SetActive(isActive);
        if (!isActive)
            isShow = false;
    }

    public void Update()
    {
        if (_currentNum < _targetNum)
        {
            Grow();
            _durationIndex = 1;
        }
        else
            _durationIndex++;
        if (_durationIndex > _duration && isShow && !isFadeOut)
            FadeOut();
    }

    public void FadeIn()
    {
        _sceneObject.SetActive(true);
        isFadeOut = false;
        Tweens.Kill(_rectTransform);
        _rectTransform.AnchoredPosition = new(OutsideX, _goPos.y);
        Tweens.MoveAnchored(_rectTransform, _goPos, FadeInTime);
        isShow = true;
    }

    public void FadeOut()
    {
        isFadeOut = true;
        Tweens.Fade(_canvasGroup, 0, FadeOutTime).OnComplete(() =>
        {
            SetActive(false);
            Reset();
        });
    }

    public virtual void Destroy()
    {
        _layoutSequence?.Kill();
        if (Alive(_sceneObject))
            _sceneObject.DestroyNow();
    }

    /// <summary>Runs when the number of a visible row grows.</summary>
    protected virtual void OnGrown() { }

    protected virtual void Reset()
    {
        _currentNum = _targetNum = _durationIndex = 0;
        isFadeOut = false;
        _canvasGroup.Alpha = 1;
    }

    private void Grow()
    {
        _currentNum = _targetNum;
        Tweens.Kill(_countNum.Owner, complete: true);
        Tweens.Kill(_countNum, complete: true);
        _countNum.Text = _builder.Clear().AppendDigits(_currentNum).ToString();
        if (!isShow)
        {
            FadeIn();
            return;
        }
        isFadeOut = false;
        Tweens.Kill(_canvasGroup);
        _canvasGroup.Alpha = 1;
        _countNum.Owner.LocalScale = new(Pulse.Scale, Pulse.Scale, 1);
        Tweens.Scale(_countNum.Owner, Vector3.One, Pulse.Seconds).SetEase(Ease.Linear);
        OnGrown();
        Shake();
    }

    private void Shake()
    {
        _layoutSequence?.Kill(complete: true);
        _layout.LocalPosition = _layoutOrigin;
        _layoutSequence = Tweens.Sequence();
        foreach (var (x, y) in ((float, float)[])[(0, 0), (3, 3), (-3, -3), (0, 3), (0, 0)])
            _layoutSequence.Append(Tweens.MoveLocal(_layout, _layoutOrigin + new Vector3(x, y, 0), ShakeTime).SetEase(Ease.Linear));
    }
}
