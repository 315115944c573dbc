namespace Engine;

/// <summary>Scrolls content that is larger than its viewport: by dragging, with inertia, and with the wheel.</summary>
public sealed partial class ScrollView : Component, IPointerTarget
{
    private Vector2 _grabbed;
    private Vector2 _lastPosition;
    private Vector2 _dragVelocity;
    private Vector2? _glidesTo;
    private ScrollView? _dragTarget;
    private Vector2 _lastNotified;

    public RectLayout? Content { get; set; }

    /// <summary>The visible area; by default the object's own rectangle.</summary>
    public RectLayout? Viewport { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>The distance per notch of the wheel; 0 ignores the wheel.</summary>
    public float WheelStep { get; set; } = 100;

    /// <summary>Whether the content is being dragged.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>In units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Raised whenever the content has moved, by the player or by code.</summary>
    public event Action<Vector2>? Moved;

    /// <summary>Raised after the content has reacted to the start, the movement or the end of a drag.</summary>
    public event Action<PointerKind>? Dragged;

    /// <summary>The scroll position: 0 is the left or lower end, 1 the right or upper one.</summary>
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
            Stop();
            MoveTo(new(high.x + (low.x - high.x) * value.x, high.y + (low.y - high.y) * value.y));
        }
    }

    /// <summary>The visible fraction of the content, at most 1.</summary>
    public Vector2 Shown => Content is null || Window is null
        ? Vector2.One
        : new(MathF.Min(1, Window.Width / MathF.Max(1, Content.Width)), MathF.Min(1, Window.Height / MathF.Max(1, Content.Height)));

    public void Stop()
    {
        Velocity = default;
        _glidesTo = null;
    }

    public bool Takes(PointerKind kind) => kind switch
    {
        PointerKind.BeginDrag or PointerKind.Drag or PointerKind.EndDrag => Horizontal || Vertical,
        PointerKind.Wheel => WheelStep != 0 && (Vertical && Shown.y < 1 || Horizontal && Shown.x < 1),
        _ => false,
    };

    public void OnPointer(PointerKind kind, PointerState pointer)
    {
        if (kind == PointerKind.BeginDrag)
            _dragTarget = FindOther(pointer.Position - pointer.PressPosition);
        if (_dragTarget is not null && kind != PointerKind.Wheel)
            _dragTarget.OnPointer(kind, pointer);
        else if (Content is not null)
            Follow(kind, pointer);
    }

    protected internal override void OnDisabled()
    {
        Stop();
        IsHeld = false;
    }

    /// <summary>A view that scrolls along one axis passes drags along the other one to the next parent view that supports it.</summary>
    private ScrollView? FindOther(Vector2 movement)
    {
        if (Horizontal == Vertical || MathF.Abs(movement.x) > MathF.Abs(movement.y) == Horizontal)
            return null;
        for (var place = Owner.Parent?.GetAbove<ScrollView>(); place is not null; place = place.Owner.Parent?.GetAbove<ScrollView>())
            if (place.IsActiveAndEnabled && (Horizontal ? place.Vertical : place.Horizontal))
                return place;
        return null;
    }

    private void Follow(PointerKind kind, PointerState pointer)
    {
        if (kind == PointerKind.Wheel)
        {
            var by = pointer.Wheel * WheelStep;
            // Most mice turn their wheel only up and down, which moves rows as well.
            _glidesTo = Inside((_glidesTo ?? Content!.AnchoredPosition) + (Vertical ? new(0, -by.y) : new Vector2(by.y - by.x, 0)));
            Velocity = default;
            return;
        }
        // It was disabled during the drag.
        if (kind != PointerKind.BeginDrag && !IsHeld)
            return;
        Stop();
        IsHeld = kind != PointerKind.EndDrag;
        if (kind == PointerKind.BeginDrag)
        {
            _grabbed = Stretch(Content!.AnchoredPosition, isBack: true) - PointOf(pointer.DragPosition);
            (_lastPosition, _dragVelocity) = (Content.AnchoredPosition, default);
        }
        else if (kind == PointerKind.Drag)
        {
            var (place, wanted) = (Content!.AnchoredPosition, Stretch(_grabbed + PointOf(pointer.Position), isBack: false));
            MoveTo(new(Horizontal ? wanted.x : place.x, Vertical ? wanted.y : place.y));
        }
        else
            Velocity = _dragVelocity;
        Guard.Run(Dragged, kind);
    }

    private RectLayout? Window => Viewport ?? Owner.Rect;

    // Converts a screen position to the space of the content's position, independent of the canvas's scale.
    private Vector2 PointOf(Vector2 screen) =>
        Window is { } window && Owner.GetAbove<Canvas>()?.ToLocal(window, screen) is { } point ? point : default;

    /// <summary>The limits of the content's position.</summary>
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
            // Content that is smaller than the viewport stays at the start: left and top.
            return (new(MathF.Min(low.x, high.x), low.y), new(high.x, MathF.Max(low.y, high.y)));
        }
    }

    private Vector2 Inside(Vector2 place)
    {
        var (low, high) = Range;
        return new(Horizontal ? Math.Clamp(place.x, low.x, high.x) : place.x, Vertical ? Math.Clamp(place.y, low.y, high.y) : place.y);
    }

    private void MoveTo(Vector2 place)
    {
        if (Content is null)
            return;
        Content.AnchoredPosition = place;
        NotifyMoved();
    }

    private void NotifyMoved()
    {
        if (Content is null || Content.AnchoredPosition == _lastNotified)
            return;
        _lastNotified = Content.AnchoredPosition;
        Guard.Run(Moved, Position);
    }

    private static float Share(float start, float end, float value) => start == end ? 0 : (value - start) / (end - start);
}
