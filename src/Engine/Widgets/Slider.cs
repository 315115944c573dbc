namespace Engine;

/// <summary>Selects a number with a handle on a track.</summary>
public sealed class Slider : Control
{
    private float _value;
    private bool _isGrabbed;

    /// <summary>The part of the track that is filled up to the handle.</summary>
    public RectLayout? Fill { get; set; }

    public RectLayout? Handle { get; set; }

    public float Minimum { get; set; }

    public float Maximum { get; set; } = 1;

    public bool IsWhole { get; set; }

    public bool IsVertical { get; set; }

    public float Value
    {
        get => _value;
        set
        {
            var last = _value;
            Set(value);
            if (last != _value)
                Guard.Run(Changed, _value);
        }
    }

    public event Action<float>? Changed;

    /// <summary>Raised with true when it is pressed, and with false when it is released.</summary>
    public event Action<bool>? Held;

    /// <summary>Moves it without raising <see cref="Changed"/>.</summary>
    public void Set(float to)
    {
        _value = Math.Clamp(IsWhole ? MathF.Round(to) : to, Minimum, MathF.Max(Minimum, Maximum));
        ShowValue();
    }

    public override bool Takes(PointerKind kind) => kind == PointerKind.Drag || base.Takes(kind);

    protected internal override void OnCreated()
    {
        base.OnCreated();
        ShowValue();
    }

    // Each press is followed by its release, even if the slider was hidden or disabled in the meantime.
    public override void OnPointer(PointerKind kind, PointerState pointer)
    {
        base.OnPointer(kind, pointer);
        if (kind != PointerKind.Up || !_isGrabbed)
            return;
        _isGrabbed = false;
        Guard.Run(Held, false);
    }

    protected override void Use(PointerKind kind, PointerState pointer)
    {
        if (kind == PointerKind.Down)
        {
            _isGrabbed = true;
            Guard.Run(Held, true);
        }
        if (kind is not (PointerKind.Down or PointerKind.Drag) || Owner.Rect is not { } rect
            || Owner.GetAbove<Canvas>()?.ToLocal(rect, pointer.Position) is not { } point)
            return;
        var area = rect.Local;
        var share = IsVertical ? (point.y - area.y) / area.height : (point.x - area.x) / area.width;
        Value = Minimum + (Maximum - Minimum) * Math.Clamp(share, 0, 1);
    }

    // With the focus, arrows move it by a twentieth of its way.
    internal override void Write(InputEvent happened)
    {
        var step = MathF.Max(IsWhole ? 1 : 0, (Maximum - Minimum) / 20);
        if (happened is { IsDown: true, Key: Key.Right or Key.Up })
            Value += step;
        else if (happened is { IsDown: true, Key: Key.Left or Key.Down })
            Value -= step;
    }

    private void ShowValue()
    {
        var share = Maximum > Minimum ? (_value - Minimum) / (Maximum - Minimum) : 0;
        if (Fill is not null)
            Fill.AnchorMax = IsVertical ? new(Fill.AnchorMax.x, share) : new(share, Fill.AnchorMax.y);
        if (Handle is null)
            return;
        Handle.AnchorMin = IsVertical ? new(Handle.AnchorMin.x, share) : new(share, Handle.AnchorMin.y);
        Handle.AnchorMax = IsVertical ? new(Handle.AnchorMax.x, share) : new(share, Handle.AnchorMax.y);
    }
}
