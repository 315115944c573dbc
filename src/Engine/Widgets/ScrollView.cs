namespace Engine;

/// <summary>Moves a content that is larger than its window, by dragging and with the wheel.</summary>
public sealed class ScrollView : Component, IPointerTarget
{
    private const float WheelStep = 90;
    private const float StandStill = 1;

    private bool isHeld;
    private Vector2 last;
    private Vector2 speed;

    public RectLayout? Content { get; set; }

    /// <summary>What shows a part of the content; the object's own rectangle when none was set.</summary>
    public RectLayout? Viewport { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>The share of its speed that the content keeps each second after it was let go.</summary>
    public float Deceleration { get; set; } = 0.135f;

    /// <summary>How fast a content that was drawn over its end comes back, in seconds; 0 stops it at the end.</summary>
    public float Elasticity { get; set; } = 0.1f;

    /// <summary>In units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Raised whenever the content has moved, by hand or from code.</summary>
    public event Action<Vector2>? Moved;

    /// <summary>0 shows the left or lower end, 1 the right or upper one.</summary>
    public Vector2 Position
    {
        get
        {
            var (low, high) = Range;
            var place = Content?.AnchoredPosition ?? default;
            return new(Share(high.x, low.x, place.x), Share(high.y, low.y, place.y));
        }
        set
        {
            var (low, high) = Range;
            MoveTo(new(high.x + (low.x - high.x) * value.x, high.y + (low.y - high.y) * value.y));
        }
    }

    public void Stop() => Velocity = default;

    public bool Takes(PointerKind kind) => kind is PointerKind.BeginDrag or PointerKind.Drag or PointerKind.EndDrag or PointerKind.Wheel or PointerKind.Down;

    public void OnPointer(PointerKind kind, PointerState pointer)
    {
        if (Content is null)
            return;
        Stop();
        isHeld = kind is PointerKind.BeginDrag or PointerKind.Drag;
        if (kind == PointerKind.Drag)
            DragBy(pointer.Delta / (Owner.GetAbove<Canvas>()?.Root.ScaleFactor ?? 1));
        else if (kind == PointerKind.Wheel)
            MoveTo(Inside(Content.AnchoredPosition + (Vertical ? new(0, -pointer.Wheel * WheelStep) : new Vector2(pointer.Wheel * WheelStep, 0))));
        else if (kind == PointerKind.EndDrag)
            Velocity = speed;
    }

    protected internal override void OnFrame()
    {
        if (Content is null || Clock.RealDelta <= 0)
            return;
        var place = Content.AnchoredPosition;
        speed = Vector2.Lerp(speed, (place - last) / Clock.RealDelta, 0.5f);
        last = place;
        if (isHeld)
            return;
        var over = place - Inside(place);
        if (over.LengthSquared > 0.01f)
        {
            Stop();
            MoveTo(place - over * (Elasticity <= 0 ? 1 : MathF.Min(1, Clock.RealDelta / Elasticity)));
        }
        else if (Velocity.Length > StandStill)
        {
            Velocity *= MathF.Pow(Deceleration, Clock.RealDelta);
            MoveTo(place + Velocity * Clock.RealDelta);
        }
        else if (Velocity != Vector2.Zero)
            Stop();
    }

    private RectLayout? Window => Viewport ?? Owner.Rect;

    /// <summary>Where the content may lie: with its upper or right end, or its lower or left end, in the window.</summary>
    private (Vector2 Low, Vector2 High) Range
    {
        get
        {
            if (Content is null || Window is null)
                return default;
            var (inner, place) = (Content.Local, Content.AnchoredPosition);
            var offset = new Vector2(Content.Owner.LocalPosition.x, Content.Owner.LocalPosition.y) - place;
            var window = Window.Local;
            var low = window.Max - inner.Max - offset;
            var high = window.Min - inner.Min - offset;
            // A content smaller than the window stays at the start: left and top.
            return (new(MathF.Min(low.x, high.x), low.y), new(high.x, MathF.Max(low.y, high.y)));
        }
    }

    private Vector2 Inside(Vector2 place)
    {
        var (low, high) = Range;
        return new(Horizontal ? Math.Clamp(place.x, low.x, high.x) : place.x, Vertical ? Math.Clamp(place.y, low.y, high.y) : place.y);
    }

    private void DragBy(Vector2 by)
    {
        var place = Content!.AnchoredPosition;
        var over = place - Inside(place);
        // Beyond the end it follows at half the way.
        by = new(Horizontal ? over.x == 0 ? by.x : by.x / 2 : 0, Vertical ? over.y == 0 ? by.y : by.y / 2 : 0);
        MoveTo(Elasticity > 0 ? place + by : Inside(place + by));
    }

    private void MoveTo(Vector2 place)
    {
        if (Content is null || Content.AnchoredPosition == place)
            return;
        Content.AnchoredPosition = place;
        if (Moved is { } moved)
            Guard.Run(moved, Position);
    }

    private static float Share(float start, float end, float value) => start == end ? 0 : (value - start) / (end - start);
}
