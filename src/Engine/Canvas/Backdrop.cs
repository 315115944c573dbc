namespace Engine;

/// <summary>Scales its object until it covers the whole canvas, whatever the window's shape; what is too much hangs over the edges.</summary>
public sealed class Backdrop : Component
{
    private static readonly Vector2 Middle = new(0.5f, 0.5f);

    /// <summary>Which part stays when something hangs over: 0 0 the upper left corner, 1 1 the lower right one.</summary>
    public Vector2 Focus { get; set; } = Middle;

    protected internal override void OnEnabled() => Cover();

    protected internal override void OnAfterFrame() => Cover();

    private void Cover()
    {
        if (Owner.Rect is not { Width: > 0, Height: > 0 } rect || Owner.GetAbove<Canvas>()?.Root is not { } canvas)
            return;
        canvas.Fit();
        var room = canvas.Owner.Rect!.Size;
        var scale = MathF.Max(room.x / rect.Width, room.y / rect.Height);
        Owner.LocalScale = new(scale, scale, 1);
        if (Focus != Middle)
            rect.AnchoredPosition = (Focus - Middle) * new Vector2(room.x - rect.Width * scale, rect.Height * scale - room.y);
    }
}
