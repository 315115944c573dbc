namespace Plume;

/// <summary>Lets Escape press the button that leads out of a window, as long as nothing lies over it.</summary>
public class WayOut : Component
{
    /// <summary>What lies below a window that has just closed waits for the next press.</summary>
    private static int lastFrame = -1;

    private int firstFrame;

    // The press that has opened a window doesn't close it again.
    protected override void OnEnabled() => firstFrame = Clock.FrameCount;

    protected override void OnFrame()
    {
        if (!Input.KeyPressed(Key.Escape) || lastFrame == Clock.FrameCount || firstFrame == Clock.FrameCount || !IsInReach() || Get<Button>() is not { } button)
            return;
        lastFrame = Clock.FrameCount;
        button.Click();
    }

    private bool IsInReach()
    {
        if (Owner.Rect is not { } rect || Owner.GetAbove<Canvas>()?.Root is not { } canvas)
            return false;
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.WorldCorners(corners);
        var found = PointerEvents.At(canvas.ToScreen((corners[0] + corners[2]) * 0.5f));
        return found is not null && (found == Owner || found.IsUnder(Owner));
    }
}
