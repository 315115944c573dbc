namespace Engine;

// The keyboard focus: which control gets the keys.
public static partial class PointerEvents
{
    /// <summary>A pixel of the window where nothing lies but what fills the screen.</summary>
    private static readonly Vector2 Corner = new(1, 1);

    /// <summary>The controls that Return presses without the focus, in the order in which they appeared.</summary>
    private static readonly List<Control> Defaults = [];

    /// <summary>The control that had the focus when a panel opened above it.</summary>
    private static Control? _below;

    /// <summary>The control with the keyboard focus, or none.</summary>
    public static Control? Selected { get; private set; }

    /// <summary>The control that Return would press while the player uses the keyboard, and has to see where it is.</summary>
    public static Control? Sought => IsFocusSought ? Answering : null;

    /// <summary>Whether the player uses the keyboard, and no control has the focus any more.</summary>
    public static bool IsFocusLost => IsFocusSought && Selected is null;

    /// <summary>Whether the keyboard has moved the focus since the last press of the pointer.</summary>
    internal static bool IsFocusSought { get; set; }

    /// <summary>Whether a text field has the keyboard focus; letters then belong to its text.</summary>
    public static bool IsTyping => Selected is InputField;

    /// <summary>Where the player presses this frame, or null. Return presses the control that gets the keys or, without one, anywhere.</summary>
    public static Vector2? PressPlace =>
        Input.ButtonPressed() ? Input.Pointer
        : !Input.KeyPressed(Key.Return) || Input.KeyHeld(Key.Alt) ? null
        : Answering is { } control ? MiddleOf(control.Owner) : Corner;

    /// <summary>The control that gets the keys: the one with the focus or, while that can't be clicked, the default one in front.</summary>
    internal static Control? Answering => Selected is { CanBeUsed: true, IsCovered: false } ? Selected : Defaults.FindLast(static control => control is { CanBeUsed: true, IsCovered: false });

    public static void Select(Control? control)
    {
        if (Selected == control)
            return;
        var last = Selected;
        if (Alive(last) && last is { CanBeUsed: true, IsCovered: true })
            _below = last;
        Selected = control;
        if (Alive(last))
            last.SetSelected(false);
        if (Alive(control))
            control.SetSelected(true);
    }

    internal static void AddDefault(Control control) => Defaults.Add(control);

    /// <summary>Takes the focus from a control that can't be used any more. With the keyboard, the player goes on where the panel opened.</summary>
    internal static void Leave(Control control)
    {
        Defaults.Remove(control);
        if (_below == control)
            _below = null;
        if (Selected != control)
            return;
        var next = IsFocusSought && Alive(_below) && _below.CanBeUsed ? _below : null;
        _below = null;
        Select(next);
    }

    private static void AnswerKey(in InputEvent happened)
    {
        var isFirst = happened is { IsDown: true, IsRepeat: false };
        if (isFirst && (happened.Key == Key.F11 || happened.Key == Key.Return && Input.KeyHeld(Key.Alt)))
            Screen.IsFullScreen = !Screen.IsFullScreen;
        else if (isFirst && happened.Key == Key.Tab && Selected is not InputField { HasDraft: true })
            TabOrder.Step();
        else if (Answering is { } control)
            Guard.Run(control.Write, happened);
    }
}
