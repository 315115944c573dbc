namespace Engine;

/// <summary>Scales its object until it covers the whole canvas, whatever the window's shape; what is too much hangs over the edges.</summary>
public sealed class Backdrop : Component
{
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
    }
}
