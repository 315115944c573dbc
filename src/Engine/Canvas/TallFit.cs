namespace Engine;

/// <summary>Scales up a screen in windows that are taller than the design, where fitting its width alone would make everything small.</summary>
public sealed class TallFit : Component
{
    /// <summary>The minimum width of the canvas at which the screen's parts still fit side by side.</summary>
    public float Narrowest { get; set; } = Screen.DesignWidth;

    /// <summary>The same for portrait windows, in which parts with an <see cref="Upright"/> have another layout; 0 makes no difference.</summary>
    public float NarrowestUpright { get; set; }

    protected internal override void OnEnabled() => Fit();

    protected internal override void OnAfterFrame() => Fit();

    private void Fit()
    {
        if (Owner.Rect is not { } rect || Owner.Parent?.Rect is not { Size: { x: > 0, y: > 0 } room })
            return;
        var narrowest = Screen.IsUpright && NarrowestUpright > 0 ? NarrowestUpright : Narrowest;
        var scale = MathF.Max(1, MathF.Min(room.x / narrowest, room.y / Screen.DesignHeight));
        if (Owner.LocalScale.x == scale && rect.Size == room / scale)
            return;
        Owner.LocalScale = new(scale, scale, 1);
        rect.Size = room / scale;
    }
}
