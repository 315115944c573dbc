using SDL;

namespace Engine.Desktop;

/// <summary>Maps the keys of the keyboard to those of the engine.</summary>
internal static class Keys
{
    private static readonly Dictionary<SDL_Scancode, Key> Known = new()
    {
        [SDL_Scancode.SDL_SCANCODE_SPACE] = Key.Space,
        [SDL_Scancode.SDL_SCANCODE_RETURN] = Key.Return,
        [SDL_Scancode.SDL_SCANCODE_KP_ENTER] = Key.Return,
        [SDL_Scancode.SDL_SCANCODE_ESCAPE] = Key.Escape,
        [SDL_Scancode.SDL_SCANCODE_TAB] = Key.Tab,
        [SDL_Scancode.SDL_SCANCODE_BACKSPACE] = Key.Backspace,
        [SDL_Scancode.SDL_SCANCODE_INSERT] = Key.Insert,
        [SDL_Scancode.SDL_SCANCODE_DELETE] = Key.Delete,
        [SDL_Scancode.SDL_SCANCODE_HOME] = Key.Home,
        [SDL_Scancode.SDL_SCANCODE_END] = Key.End,
        [SDL_Scancode.SDL_SCANCODE_PAGEUP] = Key.PageUp,
        [SDL_Scancode.SDL_SCANCODE_PAGEDOWN] = Key.PageDown,
        [SDL_Scancode.SDL_SCANCODE_UP] = Key.Up,
        [SDL_Scancode.SDL_SCANCODE_DOWN] = Key.Down,
        [SDL_Scancode.SDL_SCANCODE_LEFT] = Key.Left,
        [SDL_Scancode.SDL_SCANCODE_RIGHT] = Key.Right,
        [SDL_Scancode.SDL_SCANCODE_LSHIFT] = Key.Shift,
        [SDL_Scancode.SDL_SCANCODE_RSHIFT] = Key.Shift,
        [SDL_Scancode.SDL_SCANCODE_LCTRL] = Key.Control,
        [SDL_Scancode.SDL_SCANCODE_RCTRL] = Key.Control,
        [SDL_Scancode.SDL_SCANCODE_LALT] = Key.Alt,
        [SDL_Scancode.SDL_SCANCODE_RALT] = Key.Alt,
        [SDL_Scancode.SDL_SCANCODE_LGUI] = Key.Command,
        [SDL_Scancode.SDL_SCANCODE_RGUI] = Key.Command,
        [SDL_Scancode.SDL_SCANCODE_GRAVE] = Key.Backquote,
        [SDL_Scancode.SDL_SCANCODE_MINUS] = Key.Minus,
        [SDL_Scancode.SDL_SCANCODE_EQUALS] = Key.Equals,
        [SDL_Scancode.SDL_SCANCODE_COMMA] = Key.Comma,
        [SDL_Scancode.SDL_SCANCODE_PERIOD] = Key.Period,
        [SDL_Scancode.SDL_SCANCODE_SLASH] = Key.Slash,
        [SDL_Scancode.SDL_SCANCODE_SEMICOLON] = Key.Semicolon,
        [SDL_Scancode.SDL_SCANCODE_APOSTROPHE] = Key.Quote,
        [SDL_Scancode.SDL_SCANCODE_LEFTBRACKET] = Key.LeftBracket,
        [SDL_Scancode.SDL_SCANCODE_RIGHTBRACKET] = Key.RightBracket,
        [SDL_Scancode.SDL_SCANCODE_BACKSLASH] = Key.Backslash,
        [SDL_Scancode.SDL_SCANCODE_0] = Key.Zero,
        [SDL_Scancode.SDL_SCANCODE_KP_0] = Key.Zero,
    };

    static Keys()
    {
        AddRow(SDL_Scancode.SDL_SCANCODE_A, Key.A, 26);
        AddRow(SDL_Scancode.SDL_SCANCODE_1, Key.One, 9);
        AddRow(SDL_Scancode.SDL_SCANCODE_KP_1, Key.One, 9);
        AddRow(SDL_Scancode.SDL_SCANCODE_F1, Key.F1, 12);
    }

    /// <summary>Finds a key by its position on the keyboard; while Control is held, letters by their label, for shortcuts such as copying.</summary>
    public static Key Find(in SDL_KeyboardEvent pressed)
    {
        if ((pressed.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0 && (uint)pressed.key is >= 'a' and <= 'z' and var letter)
            return Key.A + (int)(letter - 'a');
        return Known.GetValueOrDefault(pressed.scancode);
    }

    private static void AddRow(SDL_Scancode first, Key key, int count)
    {
        for (var index = 0; index < count; index++)
            Known[first + index] = key + index;
    }
}
