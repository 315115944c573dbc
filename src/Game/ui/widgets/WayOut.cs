namespace Plume;

/// <summary>Lets Escape click the button that closes a window, unless something covers it.</summary>
public class WayOut : Component
{
    /// <summary>In seconds. The second of two quick presses was meant for the same window, not for what lies below or is asked next.</summary>
    private const double DoublePress = 0.3;

    private static double _last = -1;

    /// <summary>Whether Escape was pressed and nothing has answered it yet.</summary>
    internal static bool IsPressed => Input.KeyPressed(Key.Escape) && !IsSecondPress;

    private static bool IsSecondPress => Clock.RealBefore < _last + DoublePress;

    /// <summary>Forgets the last press, for tests.</summary>
    internal static void Reset() => _last = -1;

    internal static void Answer(Action action)
    {
        _last = Clock.RealNow;
        action();
    }

    protected override void OnFrame()
    {
        if (IsPressed && !GMTool.IsOpen && PointerEvents.AtMiddleOf(Owner)?.IsUnder(Owner) == true && Get<Button>() is { } button)
            Answer(button.Click);
    }
}
