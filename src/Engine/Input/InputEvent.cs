namespace Engine;

/// <summary>One event of the player's input.</summary>
/// <param name="Place">The pointer's position at that moment, in pixels of the window from its lower left corner.</param>
/// <param name="Button">0 left, 1 right, 2 middle.</param>
/// <param name="IsDown">Whether the button or key was pressed; otherwise it was released.</param>
/// <param name="IsRepeat">Whether it is a key repeat.</param>
/// <param name="Text">The typed text, or the unfinished text of an input method.</param>
/// <param name="Caret">The caret's index in the unfinished text.</param>
/// <param name="Turn">The wheel's movement; up and to the right are positive.</param>
public readonly record struct InputEvent(InputKind Kind, Vector2 Place, int Button = 0, Key Key = Key.None, bool IsDown = false,
    bool IsRepeat = false, string Text = "", int Caret = 0, Vector2 Turn = default);
