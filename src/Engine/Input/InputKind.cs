namespace Engine;

/// <summary>What kind of thing the player's hands did.</summary>
public enum InputKind
{
    Button,
    Key,
    Text,
    /// <summary>A word that an input method has not finished; an empty one ends it.</summary>
    Draft,
    Wheel,
    /// <summary>The player has turned to another window: whatever was held is let go.</summary>
    LetGo,
}
