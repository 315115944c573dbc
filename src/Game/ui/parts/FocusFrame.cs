namespace Plume;

/// <summary>Lies around the control that the player has reached with the keyboard.</summary>
public class FocusFrame : Component
{
    private const float Margin = 6;

    protected override void OnAfterFrame()
    {
        var image = Owner.Get<Image>()!;
        // A text field has a frame of its own.
        var framed = PointerEvents.Sought is { } control and not InputField ? control.Owner.Rect : null;
        image.Enabled = framed is not null;
        if (framed?.Owner.GetAbove<Canvas>() is not { } canvas)
            return;
        var (low, high) = (Meet(canvas, framed, framed.Local.x, framed.Local.y), Meet(canvas, framed, framed.Local.Right, framed.Local.Top));
        Owner.Rect!.AnchoredPosition = (low + high) / 2;
        // A mirrored control has its right edge on the left.
        Owner.Rect.SizeDelta = new(MathF.Abs(high.x - low.x) + 2 * Margin, high.y - low.y + 2 * Margin);
    }

    /// <summary>Takes a point of the control to the canvas of the frame.</summary>
    private Vector2 Meet(Canvas canvas, RectLayout framed, float x, float y) =>
        Owner.GetAbove<Canvas>()!.ToLocal(Owner.Parent!.Rect!, canvas.ToScreen(framed.Owner.ToWorldPoint(new(x, y, 0)))) ?? default;
}
