namespace Plume;

/// <summary>A scroll view with optional limits.</summary>
public class UIScrollView : UIBase
{
    /// <summary>The limits of the scroll position, from 0 to 1.</summary>
    public float xLimitMax = 1;
    public float xLimitMin;
    public float yLimitMax = 1;
    public float yLimitMin;

    private ScrollView? _scrollRect;
    private RectLayout? _contentRect;
    private Action<Vector2>? _listener;

    public ScrollView? ScrollRect { get { Init(); return _scrollRect; } }

    public void SetContentHeight(float height)
    {
        if (ScrollRect is not null && _contentRect is not null)
            _contentRect.SizeDelta = _contentRect.SizeDelta with { y = height };
    }

    public void SetViewportHeight(float height)
    {
        if (ScrollRect?.Viewport is { } window)
            window.SizeDelta = window.SizeDelta with { y = height };
    }

    /// <summary>Sets the callback that gets the content's position when it moves. It replaces the previous listener and the limits.</summary>
    public void SetContentAncoredPosValueChanged(Action<Vector2>? callback)
    {
        Init();
        var moved = Guarded(callback);
        Listen(_ => moved?.Invoke(_contentRect?.AnchoredPosition ?? default));
    }

    public void SetVerticalNormalizedPosition(float value)
    {
        if (ScrollRect is { } view)
            view.Position = view.Position with { y = value };
    }

    protected override void InitPrivate()
    {
        _scrollRect = Owner.Get<ScrollView>();
        _contentRect = _scrollRect?.Content;
        if (xLimitMax < 1 || xLimitMin > 0 || yLimitMax < 1 || yLimitMin > 0)
            Listen(KeepInside);
        base.InitPrivate();
    }

    private void Listen(Action<Vector2> next)
    {
        if (_scrollRect is null)
            return;
        _scrollRect.Moved -= _listener;
        _scrollRect.Moved += _listener = next;
    }

    private void KeepInside(Vector2 place)
    {
        var inside = new Vector2(Math.Clamp(place.x, xLimitMin, xLimitMax), Math.Clamp(place.y, yLimitMin, yLimitMax));
        if (inside != place)
            _scrollRect!.Position = inside;
    }
}
