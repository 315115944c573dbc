namespace Engine;

/// <summary>
/// The player's input: a queue of events in the order in which they happened. Pointer events handle them one by one; code that reads the state
/// afterwards sees each press and release in exactly one frame and one fixed step.
/// </summary>
public static class Input
{
    private const int Buttons = 3;
    private const int FirstKey = Buttons;

    private static readonly HashSet<int> Held = [];
    private static readonly Edges OfFrame = new();
    private static readonly Edges OfStep = new();
    private static readonly Queue<InputEvent> Arrived = new();
    private static int _left;
    private static Vector2 _arrivedPointer, _lastPointer, _steppedPointer;
    private static float _wheel, _steppedWheel;

    /// <summary>In pixels of the window, from its lower left corner. While an event is handled, the position at that event.</summary>
    public static Vector2 Pointer { get; private set; }

    /// <summary>The pointer's movement since the last frame, or since the last fixed step when read inside one.</summary>
    public static Vector2 PointerDelta => Pointer - (Clock.InFixedStep ? _steppedPointer : _lastPointer);

    /// <summary>The wheel's movement in the same time; up is positive.</summary>
    public static float Wheel => Clock.InFixedStep ? _steppedWheel : _wheel;

    /// <summary>Whether the pointer is hidden and not stopped by the edges of the screen, so that only its movement counts.</summary>
    public static bool IsPointerLocked { get; set; }

    /// <summary>Whether the window has just lost the focus, or a finger to a gesture of the system. Held keys and buttons then count as released, though the player hasn't released them.</summary>
    public static bool HasLostFocus => Now.HasLostFocus;

    /// <summary>What was typed since the last frame.</summary>
    public static string Text { get; private set; } = "";

    private static Edges Now => Clock.InFixedStep ? OfStep : OfFrame;

    /// <summary>Buttons: 0 left, 1 right, 2 middle.</summary>
    public static bool ButtonHeld(int button = 0) => Held.Contains(button);

    public static bool ButtonPressed(int button = 0) => Now.Pressed.Contains(button);

    public static bool ButtonReleased(int button = 0) => Now.Released.Contains(button);

    public static bool KeyHeld(Key key) => Held.Contains(FirstKey + (int)key);

    public static bool KeyPressed(Key key) => Now.Pressed.Contains(FirstKey + (int)key);

    public static bool KeyReleased(Key key) => Now.Released.Contains(FirstKey + (int)key);

    /// <summary>Called by the host with the pointer's position.</summary>
    public static void MovePointer(float x, float y) => _arrivedPointer = new(x, y);

    /// <summary>Called by the host with the movement of a locked pointer.</summary>
    public static void MovePointerBy(float x, float y) => _arrivedPointer += new Vector2(x, y);

    /// <summary>Called by the host when a button changes.</summary>
    public static void SetButton(int button, bool down) => Arrived.Enqueue(new(InputKind.Button, _arrivedPointer, Button: button, IsDown: down));

    /// <summary>Called by the host when a key changes. Further calls while it is held down count as key repeat.</summary>
    public static void SetKey(Key key, bool down) => Arrived.Enqueue(new(InputKind.Key, _arrivedPointer, Key: key, IsDown: down));

    /// <summary>Called by the host with typed text.</summary>
    public static void Type(string text) => Arrived.Enqueue(new(InputKind.Text, _arrivedPointer, Text: text));

    /// <summary>Called by the host with the unfinished text of an input method, and the caret's index in it.</summary>
    public static void Draft(string text, int caret) => Arrived.Enqueue(new(InputKind.Draft, _arrivedPointer, Text: text, Caret: caret));

    /// <summary>Called by the host when the wheel is turned, or two fingers move on a trackpad.</summary>
    public static void TurnWheel(float up, float right = 0) => Arrived.Enqueue(new(InputKind.Wheel, _arrivedPointer, Turn: new(right, up)));

    /// <summary>Called by the host when the window loses the focus, or a finger to a gesture of the system: everything held is released, though not by the player.</summary>
    public static void LetGo() => Arrived.Enqueue(new(InputKind.LetGo, _arrivedPointer));

    internal static void BeginFrame()
    {
        _lastPointer = Pointer;
        _wheel = 0;
        Text = "";
        OfFrame.Clear();
        _left = Arrived.Count;
    }

    /// <summary>Dequeues the next event of this frame and sets the state to the moment of the event; after the last one, to the current state.</summary>
    internal static bool Next(out InputEvent happened)
    {
        for (; _left > 0; _left--)
        {
            happened = Arrived.Dequeue();
            Pointer = happened.Place;
            if (!Take(ref happened))
                continue;
            _left--;
            return true;
        }
        Pointer = _arrivedPointer;
        happened = default;
        return false;
    }

    internal static void EndStep()
    {
        OfStep.Clear();
        (_steppedPointer, _steppedWheel) = (Pointer, 0);
    }

    internal static void Reset()
    {
        Held.Clear();
        OfFrame.Clear();
        OfStep.Clear();
        Arrived.Clear();
        _left = 0;
        Pointer = _lastPointer = _steppedPointer = _arrivedPointer = default;
        _wheel = _steppedWheel = 0;
        IsPointerLocked = false;
    }

    /// <returns>Whether the event needs handling.</returns>
    private static bool Take(ref InputEvent happened)
    {
        switch (happened.Kind)
        {
            case InputKind.Button:
                return Turn(happened.Button, happened.IsDown);
            case InputKind.Key:
                if (Turn(FirstKey + (int)happened.Key, happened.IsDown))
                    return true;
                happened = happened with { IsRepeat = happened.IsDown };
                return happened.IsRepeat;
            case InputKind.Text:
                Text += happened.Text;
                return true;
            case InputKind.Wheel:
                _wheel += happened.Turn.y;
                _steppedWheel += happened.Turn.y;
                return true;
            case InputKind.LetGo:
                foreach (var code in Held)
                    Note(code, false);
                Held.Clear();
                OfFrame.HasLostFocus = OfStep.HasLostFocus = true;
                return true;
            default:
                return true;
        }
    }

    private static bool Turn(int code, bool down)
    {
        if (!(down ? Held.Add(code) : Held.Remove(code)))
            return false;
        Note(code, down);
        return true;
    }

    private static void Note(int code, bool down)
    {
        OfFrame.Add(code, down);
        OfStep.Add(code, down);
    }

    private sealed class Edges
    {
        public readonly HashSet<int> Pressed = [];
        public readonly HashSet<int> Released = [];
        public bool HasLostFocus;

        public void Add(int code, bool down) => (down ? Pressed : Released).Add(code);

        public void Clear()
        {
            Pressed.Clear();
            Released.Clear();
            HasLostFocus = false;
        }
    }
}
