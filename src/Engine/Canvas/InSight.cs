namespace Engine;

/// <summary>
/// Scales down what is in front of a <see cref="Backdrop"/> while the window crops the backdrop: with its feet on the same ground in a narrow
/// window, and raised to the window's lower edge in a wide one.
/// </summary>
public sealed class InSight : Component
{
    private float _shift;

    /// <summary>The width of the backdrop that must stay visible.</summary>
    public float Width { get; set; } = Screen.DesignWidth;

    /// <summary>The same for portrait windows; 0 makes no difference.</summary>
    public float WidthUpright { get; set; }

    /// <summary>The height of the backdrop that must stay visible; 0 if people stand in the picture, and are cropped with it.</summary>
    public float Height { get; set; }

    /// <summary>How high above the object's lower edge the ground is.</summary>
    public float Ground { get; set; }

    protected internal override void OnEnabled() => Fit();

    protected internal override void OnAfterFrame() => Fit();

    private void Fit()
    {
        if (Owner.Rect is not { } rect || Owner.GetAbove<Backdrop>() is not { Owner: { Parent.Rect: { Width: > 0 } window } backdrop })
            return;
        var seen = window.Size / backdrop.LocalScale.x;
        var cropped = MathF.Max(0, Height - seen.y);
        var width = Screen.IsUpright && WidthUpright > 0 ? WidthUpright : Width;
        var scale = MathF.Min(seen.x / width, cropped > 0 ? seen.y / Height : 1);
        var shift = cropped / 2 + (scale - 1) * (rect.Pivot.y * rect.Height - Ground);
        if (scale == Owner.LocalScale.x && shift == _shift)
            return;
        Owner.LocalScale = new(scale, scale, 1);
        rect.AnchoredPosition += new Vector2(0, shift - _shift);
        _shift = shift;
    }
}
