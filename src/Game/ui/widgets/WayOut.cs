namespace Plume;

/// <summary>Lets Escape click the button that closes a window, unless something covers it.</summary>
public class WayOut : Component
{
    /// <summary>The frame of the last key press, which must close only one window and not the one below as well.</summary>
    private static int _lastFrame = -1;

    private int _firstFrame;

    // The key press that has opened a window must not close it again.
    protected override void OnEnabled() => _firstFrame = Clock.FrameCount;

    protected override void OnFrame()
    {
        if (!Input.KeyPressed(Key.Escape) || _lastFrame == Clock.FrameCount || _firstFrame == Clock.FrameCount || !IsInReach() || Get<Button>() is not { } button)
            return;
        _lastFrame = Clock.FrameCount;
        button.Click();
    }

    private bool IsInReach() => !GMTool.IsOpen && PointerEvents.AtMiddleOf(Owner) is { } found && (found == Owner || found.IsUnder(Owner));
}
