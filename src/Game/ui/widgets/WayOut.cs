namespace Plume;

/// <summary>Lets Escape click the button that closes a window, unless something covers it.</summary>
public class WayOut : Component
{
    /// <summary>In seconds. The second of two quick presses was meant for the same window, not for what lies below or is asked next.</summary>
    private const double DoublePress = 0.3;

    private static double _last = -1;

    /// <summary>Whether Escape was pressed and nothing has answered it yet.</summary>
    internal static bool IsWanted => IsPressed && !GMTool.IsOpen;

    /// <summary>The same for the developers' tools, which lie above all else.</summary>
    internal static bool IsPressed => Input.KeyPressed(Key.Escape) && Clock.RealNow - _last is not (>= 0 and < DoublePress);

    internal static void Answer(Action action)
    {
        _last = Clock.RealNow;
        action();
    }

    protected override void OnFrame()
    {
        if (IsWanted && IsInReach() && Get<Button>() is { } button)
            Answer(button.Click);
    }

    private bool IsInReach() => PointerEvents.AtMiddleOf(Owner) is { } found && (found == Owner || found.IsUnder(Owner));
}
