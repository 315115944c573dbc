using System.Text;
using SDL;

namespace Engine.Desktop;

/// <summary>Passes the system's pointer and keyboard events on to the engine, in their order.</summary>
internal sealed unsafe class WindowInput(SystemWindow window)
{
    /// <summary>How far a finger may slip in a tap, in the window's units.</summary>
    private const float Slip = 8;

    private readonly Dictionary<SDL_Scancode, Key> _held = [];

    /// <summary>Where a finger has touched the screen, until it moves on.</summary>
    private Vector2? _tap;

    public void Handle(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                if (Input.IsPointerLocked)
                    MoveBy(happened.motion.xrel, happened.motion.yrel);
                else
                    Move(happened.motion.x, happened.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.which == SDL3.SDL_TOUCH_MOUSEID && IsTaken():
                _tap = null;
                Input.LetGo();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                Move(happened.button.x, happened.button.y);
                _tap = happened.button.which == SDL3.SDL_TOUCH_MOUSEID && happened.button.down ? new(happened.button.x, happened.button.y) : null;
                if (happened.button.Button is SDLButton.SDL_BUTTON_LEFT or SDLButton.SDL_BUTTON_RIGHT or SDLButton.SDL_BUTTON_MIDDLE)
                    Input.SetButton(happened.button.Button switch { SDLButton.SDL_BUTTON_LEFT => 0, SDLButton.SDL_BUTTON_RIGHT => 1, _ => 2 }, happened.button.down);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Move(happened.wheel.mouse_x, happened.wheel.mouse_y);
                Input.TurnWheel(happened.wheel.y, happened.wheel.x);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Press(happened.key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                Release(happened.key.scancode);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.Type(Read(happened.text.text));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                var word = Read(happened.edit.text);
                Input.Draft(word, IndexOf(word, happened.edit.start));
                break;
            // Positions count from the lower edge, which moves away from a resting pointer.
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED when !Input.IsPointerLocked:
                float x, y;
                SDL3.SDL_GetMouseState(&x, &y);
                Move(x, y);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                _held.Clear();
                // Not every input method reports that its unfinished word is gone.
                Input.Draft("", 0);
                Input.LetGo();
                break;
        }
    }

    /// <summary>Converts window units from the upper left to pixels from the lower left.</summary>
    internal static (float X, float Y) ToPicture(float x, float y, int windowWidth, int windowHeight, int width, int height) =>
        (x * width / Math.Max(1, windowWidth), height - y * height / Math.Max(1, windowHeight));

    // When a gesture of the system takes a finger, the mouse event that is made of it is an ordinary release. Only the finger's own event, which follows, tells.
    private static bool IsTaken()
    {
        SDL_Event next;
        return SDL3.SDL_PeepEvents(&next, 1, SDL_EventAction.SDL_PEEKEVENT, (uint)SDL_EventType.SDL_EVENT_FINGER_DOWN, (uint)SDL_EventType.SDL_EVENT_FINGER_CANCELED) == 1
            && next.Type == SDL_EventType.SDL_EVENT_FINGER_CANCELED;
    }

    private void Move(float x, float y)
    {
        // What is tapped sees a pointer that rests, as in a click.
        if (_tap is { } tap && Vector2.Distance(tap, new(x, y)) < Slip)
            return;
        _tap = null;
        var (size, pixels) = (window.Size, window.PixelSize);
        (x, y) = ToPicture(x, y, size.Width, size.Height, pixels.Width, pixels.Height);
        Input.MovePointer(x, y);
    }

    // A locked pointer has movement, but no position.
    private void MoveBy(float x, float y)
    {
        var (size, pixels) = (window.Size, window.PixelSize);
        Input.MovePointerBy(x * pixels.Width / Math.Max(1, size.Width), -y * pixels.Height / Math.Max(1, size.Height));
    }

    private void Press(in SDL_KeyboardEvent pressed)
    {
        if (Keys.Find(pressed) is not Key.None and var key)
        {
            _held[pressed.scancode] = key;
            Input.SetKey(key, true);
        }
        // The system reports typed text only after text input was enabled, so the first letters after a field got the focus are converted here.
        const SDL_Keymod Commands = SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_ALT | SDL_Keymod.SDL_KMOD_GUI;
        if (!SDL3.SDL_TextInputActive(window.Handle) && (pressed.mod & Commands) == 0
            && Rune.TryCreate((uint)SDL3.SDL_GetKeyFromScancode(pressed.scancode, pressed.mod, false), out var letter) && !Rune.IsControl(letter))
            Input.Type(letter.ToString());
    }

    // The left and the right Shift key are one key to the game, which is released when both are.
    private void Release(SDL_Scancode code)
    {
        if (_held.Remove(code, out var key) && !_held.ContainsValue(key))
            Input.SetKey(key, false);
    }

    private static string Read(byte* text) => System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)text) ?? "";

    // The system counts code points, some of which are two characters here; a negative index means the end.
    private static int IndexOf(string word, int letter) =>
        letter < 0 ? word.Length : word.EnumerateRunes().Take(letter).Sum(static rune => rune.Utf16SequenceLength);
}
