namespace Engine;

/// <summary>Scales its object until it covers the whole canvas, whatever the window's shape; the rest extends beyond the edges.</summary>
public sealed class Backdrop : Component
{
    private static readonly Vector2 Middle = new(0.5f, 0.5f);

    /// <summary>Which part stays visible when the rest is cut off: 0 0 the upper left corner, 1 1 the lower right one.</summary>
    public Vector2 Focus { get; set; } = Middle;

    /// <summary>Whether only the canvas's height counts: for images of people, whose feet would be cropped in a wide window.</summary>
    public bool ByHeight { get; set; }

    protected internal override void OnEnabled() => Cover();

    protected internal override void OnAfterFrame() => Cover();

    private void Cover()
    {
        if (Owner.Rect is not { Width: > 0, Height: > 0 } rect || Owner.GetAbove<Canvas>()?.Root is not { } canvas)
            return;
        canvas.Fit();
        var room = canvas.Owner.Rect!.Size / ScaleBetween(canvas.Owner);
        var scale = ByHeight ? room.y / rect.Height : MathF.Max(room.x / rect.Width, room.y / rect.Height);
        Owner.LocalScale = new(scale, scale, 1);
        if (Focus != Middle)
            rect.AnchoredPosition = (Focus - Middle) * new Vector2(room.x - rect.Width * scale, rect.Height * scale - room.y);
    }

    // Parents between the object and the canvas may have a scale of their own.
    private float ScaleBetween(SceneObject canvas)
    {
        var scale = 1f;
        for (var above = Owner.Parent; above is not null && above != canvas; above = above.Parent)
            scale *= above.LocalScale.x;
        return MathF.Max(scale, 0.01f);
    }
}
