/// <summary>The pale bar behind a bright one, which reaches a new value a second later.</summary>
internal sealed class TrailingBar(Action<float> show)
{
    private const float Seconds = 1;

    private readonly Action<float> _show = show;
    private float _shown;
    private float _goal = -1;
    private Tween? _tween;

    public void Go(float share, bool isNeedTween)
    {
        if (share == _goal && isNeedTween)
            return;
        Stop();
        _goal = share;
        if (isNeedTween)
            _tween = Tweens.Value(_shown, share, Seconds, Show, this);
        else
            Show(share);
    }

    /// <summary>Clamps the bar to a maximum share.</summary>
    public void Limit(float share) => _shown = Math.Min(_shown, share);

    public void Stop() => _tween?.Kill();

    private void Show(float share)
    {
        _shown = share;
        _show(share);
    }
}
