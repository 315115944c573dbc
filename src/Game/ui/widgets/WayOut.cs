namespace Plume;

/// <summary>Lets Escape press the button that leads out of a window, as long as nothing lies over it.</summary>
public class WayOut : Component
{
    /// <summary>The frame of the last press: it closes only one window, not the one below as well.</summary>
    private static int lastFrame = -1;

    private int _firstFrame;

    // The press that has opened a window must not close it again.
    protected override void OnEnabled() => _firstFrame = Clock.FrameCount;

    protected override void OnFrame()
    {
        if (!Input.KeyPressed(Key.Escape) || lastFrame == Clock.FrameCount || _firstFrame == Clock.FrameCount || !IsInReach() || Get<Button>() is not { } button)
            return;
        lastFrame = Clock.FrameCount;
        button.Click();
    }

    private bool IsInReach() => PointerEvents.AtMiddleOf(Owner) is { } found && (found == Owner || found.IsUnder(Owner));
}
