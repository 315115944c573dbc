namespace Engine;

/// <summary>Shows the visible part of a scroll view's content, and scrolls it with a handle. Hidden while there is nothing to scroll.</summary>
public sealed class Scrollbar : Control
{
    /// <summary>The minimum length of the handle.</summary>
    private const float SmallestHandle = 48;

    private float _grabbed;

    public ScrollView? View { get; set; }

    public RectLayout? Handle { get; set; }

    public bool IsVertical { get; set; } = true;

    public override bool Takes(PointerKind kind) => kind == PointerKind.Drag || base.Takes(kind);

    protected internal override void OnAfterFrame()
    {
        base.OnAfterFrame();
        if (!Alive(View) || Handle is null || Owner.Rect is not { } track)
            return;
        var shown = IsVertical ? View.Shown.y : View.Shown.x;
        Handle.Owner.SetActive(shown < 1);
        if (Alive(Face))
            Face.Enabled = shown < 1;
        if (shown >= 1)
            return;
        var length = Length(track);
        var size = MathF.Min(1, MathF.Max(shown, SmallestHandle / MathF.Max(1, length)));
        var start = Math.Clamp(Position, 0, 1) * (1 - size);
        Place(start, start + size);
    }

    protected override void Use(PointerKind kind, PointerState pointer)
    {
        if (kind is not (PointerKind.Down or PointerKind.Drag) || !Alive(View) || Handle is null || Owner.Rect is not { } track
            || Owner.GetAbove<Canvas>()?.ToLocal(track, pointer.Position) is not { } point)
            return;
        var length = Length(track);
        var (place, size) = (IsVertical ? point.y - track.Local.y : point.x - track.Local.x, IsVertical ? Handle.Height : Handle.Width);
        if (kind == PointerKind.Down)
        {
            // A press beside the handle centres it there.
            var start = Math.Clamp(Position, 0, 1) * (length - size);
            _grabbed = place >= start && place <= start + size ? place - start : size / 2;
        }
        if (length > size)
            Position = Math.Clamp((place - _grabbed) / (length - size), 0, 1);
    }

    // With the focus, arrows move it by half of what is visible.
    internal override void Write(InputEvent happened)
    {
        if (!Alive(View) || !happened.IsDown || happened.Key is not (Key.Up or Key.Down or Key.Left or Key.Right))
            return;
        var shown = IsVertical ? View.Shown.y : View.Shown.x;
        if (shown < 1)
            Position = Math.Clamp(Position + (happened.Key is Key.Up or Key.Right ? shown : -shown) / 2 / (1 - shown), 0, 1);
    }

    private float Position
    {
        get => IsVertical ? View!.Position.y : View!.Position.x;
        set => View!.Position = IsVertical ? new(View.Position.x, value) : new(value, View.Position.y);
    }

    private float Length(RectLayout track) => IsVertical ? track.Height : track.Width;

    private void Place(float start, float end)
    {
        Handle!.AnchorMin = IsVertical ? new(Handle.AnchorMin.x, start) : new(start, Handle.AnchorMin.y);
        Handle.AnchorMax = IsVertical ? new(Handle.AnchorMax.x, end) : new(end, Handle.AnchorMax.y);
    }
}
