/// <summary>The pale bar behind a bright one, which reaches a new value a second later.</summary>
internal sealed class TrailingBar(Action<float> show)
{
    private const float Seconds = 1;

    private readonly Action<float> show = show;
    private float shown;
    private float goal = -1;
    private Tween? way;

    public void Go(float share, bool isNeedTween)
    {
        if (share == goal && isNeedTween)
            return;
        Stop();
        goal = share;
        if (isNeedTween)
            way = Tweens.Value(shown, share, Seconds, Show, this);
        else
            Show(share);
    }

    /// <summary>Cuts off what would reach past a share.</summary>
    public void Limit(float share) => shown = Math.Min(shown, share);

    public void Stop() => way?.Kill();

    private void Show(float share)
    {
        shown = share;
        show(share);
    }
}
