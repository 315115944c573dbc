using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Tells the engine what the window's pointer and keys did.</summary>
internal sealed class WindowInput
{
    private static readonly MouseButton[] Buttons = [MouseButton.Left, MouseButton.Right, MouseButton.Middle];

    private readonly List<KeyboardKey> held = [];
    private readonly bool[] buttons = new bool[Buttons.Length];

    /// <param name="width">The picture's size in pixels: the pointer may be told in the window's own units.</param>
    /// <param name="height">See <paramref name="width"/>.</param>
    public void Read(int width, int height)
    {
        var place = Raylib.GetMousePosition();
        var (x, y) = ToPicture(place.X, place.Y, Raylib.GetScreenWidth(), Raylib.GetScreenHeight(), width, height);
        Input.MovePointer(x, y);
        if (Raylib.GetMouseWheelMoveV().Y is not 0 and var turned)
            Input.TurnWheel(turned);
        for (var index = 0; index < Buttons.Length; index++)
        {
            bool isDown = Raylib.IsMouseButtonDown(Buttons[index]);
            if (isDown != buttons[index])
                Input.SetButton(index, buttons[index] = isDown);
        }
        ReadKeys();
        for (var letter = Raylib.GetCharPressed(); letter > 0; letter = Raylib.GetCharPressed())
            Input.Type(char.ConvertFromUtf32(letter));
    }

    /// <summary>From the window's units, counted from the upper left, to the picture's pixels from the lower left.</summary>
    internal static (float X, float Y) ToPicture(float x, float y, int windowWidth, int windowHeight, int width, int height) =>
        (x * width / Math.Max(1, windowWidth), height - y * height / Math.Max(1, windowHeight));

    private void ReadKeys()
    {
        for (var index = held.Count - 1; index >= 0; index--)
        {
            if (Raylib.IsKeyDown(held[index]))
                continue;
            Release(held[index]);
            held.RemoveAt(index);
        }
        // The queue also has keys that went down and up again since the last frame.
        for (var code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
        {
            var key = (KeyboardKey)code;
            if (Keys.Find(key) is not (not Key.None and var pressed) || held.Contains(key))
                continue;
            Input.SetKey(pressed, true);
            if (Raylib.IsKeyDown(key))
                held.Add(key);
            else
                Release(key);
        }
    }

    // Left and right Shift are one key to the game: it is up when both are.
    private void Release(KeyboardKey key)
    {
        var released = Keys.Find(key);
        if (!held.Exists(other => other != key && Keys.Find(other) == released))
            Input.SetKey(released, false);
    }
}
