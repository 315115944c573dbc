namespace Plume;

/// <summary>A free scroll view that may be kept to a part of its content.</summary>
public class UIScrollView : UIBase
{
    /// <summary>How far it scrolls, as shares of the content.</summary>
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

    /// <summary>Calls back with the content's place whenever it moves. This replaces the listener before, also that of the limits.</summary>
    public void SetContentAncoredPosValueChanged(Action<Vector2> func)
    {
        Init();
        var moved = Guarded(func)!;
        Listen(_ => moved(_contentRect?.AnchoredPosition ?? default));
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
