namespace Engine;

/// <summary>
/// What the player's hands do. A press or release is kept until exactly one fixed step has seen it, and is seen by
/// the pointer events and frame callbacks of the frame in which it arrived.
/// </summary>
public static class Input
{
    private const int Buttons = 3;
    private const int FirstKey = Buttons;

    private static readonly HashSet<int> Held = [];
    private static readonly Edges OfFrame = new();
    private static readonly Edges OfStep = new();
    private static readonly Queue<(int Code, bool Down)> Arrived = new();
    private static readonly List<string> ArrivedText = [];
    private static float arrivedWheel;

    /// <summary>In pixels of the window, from its lower left corner.</summary>
    public static Vector2 Pointer { get; private set; }

    /// <summary>How far the pointer went since the last frame.</summary>
    public static Vector2 PointerDelta { get; private set; }

    /// <summary>How far the wheel was turned since the last frame, up is positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>What was typed since the last frame.</summary>
    public static string Text { get; private set; } = "";

    /// <summary>Buttons: 0 left, 1 right, 2 middle.</summary>
    public static bool ButtonHeld(int button = 0) => Held.Contains(button);

    public static bool ButtonPressed(int button = 0) => Now.Pressed.Contains(button);

    public static bool ButtonReleased(int button = 0) => Now.Released.Contains(button);

    public static bool KeyHeld(Key key) => Held.Contains(FirstKey + (int)key);

    public static bool KeyPressed(Key key) => Now.Pressed.Contains(FirstKey + (int)key);

    public static bool KeyReleased(Key key) => Now.Released.Contains(FirstKey + (int)key);

    private static Edges Now => Clock.InFixedStep ? OfStep : OfFrame;

    private static Vector2 arrivedPointer;

    /// <summary>The host tells where the pointer is.</summary>
    public static void MovePointer(float x, float y) => arrivedPointer = new(x, y);

    /// <summary>The host tells of a button.</summary>
    public static void SetButton(int button, bool down) => Arrived.Enqueue((button, down));

    /// <summary>The host tells of a key.</summary>
    public static void SetKey(Key key, bool down) => Arrived.Enqueue((FirstKey + (int)key, down));

    /// <summary>The host tells of typed text.</summary>
    public static void Type(string text) => ArrivedText.Add(text);

    /// <summary>The host tells of the wheel.</summary>
    public static void TurnWheel(float by) => arrivedWheel += by;

    internal static void BeginFrame()
    {
        PointerDelta = arrivedPointer - Pointer;
        Pointer = arrivedPointer;
        Wheel = arrivedWheel;
        arrivedWheel = 0;
        Text = ArrivedText.Count == 0 ? "" : string.Concat(ArrivedText);
        ArrivedText.Clear();
        OfFrame.Clear();
        while (Arrived.TryDequeue(out var edge))
        {
            if (!(edge.Down ? Held.Add(edge.Code) : Held.Remove(edge.Code)))
                continue;
            OfFrame.Add(edge.Code, edge.Down);
            OfStep.Add(edge.Code, edge.Down);
        }
    }

    internal static void EndStep() => OfStep.Clear();

    internal static void Reset()
    {
        Held.Clear();
        OfFrame.Clear();
        OfStep.Clear();
        Arrived.Clear();
        ArrivedText.Clear();
        arrivedWheel = 0;
        Pointer = arrivedPointer = default;
    }

    private sealed class Edges
    {
        public readonly HashSet<int> Pressed = [];
        public readonly HashSet<int> Released = [];

        public void Add(int code, bool down) => (down ? Pressed : Released).Add(code);

        public void Clear()
        {
            Pressed.Clear();
            Released.Clear();
        }
    }
}
