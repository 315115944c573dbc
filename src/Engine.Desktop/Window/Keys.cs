using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Which key of the window is which key of the engine.</summary>
internal static class Keys
{
    private static readonly Dictionary<KeyboardKey, Key> Known = new()
    {
        [KeyboardKey.Space] = Key.Space,
        [KeyboardKey.Enter] = Key.Return,
        [KeyboardKey.KpEnter] = Key.Return,
        [KeyboardKey.Escape] = Key.Escape,
        [KeyboardKey.Tab] = Key.Tab,
        [KeyboardKey.Backspace] = Key.Backspace,
        [KeyboardKey.Insert] = Key.Insert,
        [KeyboardKey.Delete] = Key.Delete,
        [KeyboardKey.Home] = Key.Home,
        [KeyboardKey.End] = Key.End,
        [KeyboardKey.PageUp] = Key.PageUp,
        [KeyboardKey.PageDown] = Key.PageDown,
        [KeyboardKey.Up] = Key.Up,
        [KeyboardKey.Down] = Key.Down,
        [KeyboardKey.Left] = Key.Left,
        [KeyboardKey.Right] = Key.Right,
        [KeyboardKey.LeftShift] = Key.Shift,
        [KeyboardKey.RightShift] = Key.Shift,
        [KeyboardKey.LeftControl] = Key.Control,
        [KeyboardKey.RightControl] = Key.Control,
        [KeyboardKey.LeftAlt] = Key.Alt,
        [KeyboardKey.RightAlt] = Key.Alt,
        [KeyboardKey.LeftSuper] = Key.Command,
        [KeyboardKey.RightSuper] = Key.Command,
        [KeyboardKey.Grave] = Key.Backquote,
        [KeyboardKey.Minus] = Key.Minus,
        [KeyboardKey.Equal] = Key.Equals,
        [KeyboardKey.Comma] = Key.Comma,
        [KeyboardKey.Period] = Key.Period,
        [KeyboardKey.Slash] = Key.Slash,
        [KeyboardKey.Semicolon] = Key.Semicolon,
        [KeyboardKey.Apostrophe] = Key.Quote,
        [KeyboardKey.LeftBracket] = Key.LeftBracket,
        [KeyboardKey.RightBracket] = Key.RightBracket,
        [KeyboardKey.Backslash] = Key.Backslash,
    };

    static Keys()
    {
        AddRow(KeyboardKey.A, Key.A, 26);
        AddRow(KeyboardKey.Zero, Key.Zero, 10);
        AddRow(KeyboardKey.Kp0, Key.Zero, 10);
        AddRow(KeyboardKey.F1, Key.F1, 12);
    }

    public static Key Find(KeyboardKey key) => Known.GetValueOrDefault(key);

    private static void AddRow(KeyboardKey first, Key key, int count)
    {
        for (var index = 0; index < count; index++)
            Known[first + index] = key + index;
    }
}
