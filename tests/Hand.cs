using Engine;

namespace Tests;

/// <summary>The player's hand. Each of its actions takes one frame.</summary>
public static class Hand
{
    /// <summary>Moves the pointer to a pixel of the window, and presses or releases it there if requested.</summary>
    public static void MoveTo(float x, float y, bool? down = null)
    {
        Input.MovePointer(x, y);
        if (down is { } pressed)
            Input.SetButton(0, pressed);
        PassFrame();
    }

    /// <summary>Moves the pointer over something on a canvas.</summary>
    public static void MoveTo(SceneObject thing)
    {
        var place = thing.GetAbove<Canvas>()!.ToScreen(thing.Position);
        MoveTo(place.x, place.y);
    }

    public static void Press() => MoveTo(Input.Pointer.x, Input.Pointer.y, true);

    public static void Release() => MoveTo(Input.Pointer.x, Input.Pointer.y, false);

    public static void Click()
    {
        Press();
        Release();
    }

    public static void Click(float x, float y)
    {
        MoveTo(x, y);
        Click();
    }

    public static void Click(SceneObject thing)
    {
        MoveTo(thing);
        Click();
    }

    /// <summary>Presses keys together and lets them go.</summary>
    public static void Tap(params ReadOnlySpan<Key> keys)
    {
        foreach (var key in keys)
            Input.SetKey(key, true);
        PassFrame();
        foreach (var key in keys)
            Input.SetKey(key, false);
        PassFrame();
    }

    public static void Type(string text)
    {
        Input.Type(text);
        PassFrame();
    }

    private static void PassFrame() => GameLoop.RunFor(Clock.Step);
}
