namespace Engine;

/// <summary>One event of the player's input.</summary>
/// <param name="Place">Where the pointer was at that moment, in pixels of the window from its lower left corner.</param>
/// <param name="Button">0 left, 1 right, 2 middle.</param>
/// <param name="IsDown">Whether the button or key went down, or up.</param>
/// <param name="IsRepeat">Whether the event only repeats a held key.</param>
/// <param name="Text">What was typed, or the word that an input method has not finished.</param>
/// <param name="Caret">Where in that word the next letter goes.</param>
/// <param name="Turn">How far the wheel was turned, up is positive.</param>
public readonly record struct InputEvent(InputKind Kind, Vector2 Place, int Button = 0, Key Key = Key.None, bool IsDown = false,
    bool IsRepeat = false, string Text = "", int Caret = 0, float Turn = 0);
