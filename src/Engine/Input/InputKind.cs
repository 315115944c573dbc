namespace Engine;

/// <summary>The kinds of input events.</summary>
public enum InputKind
{
    Button,
    Key,
    Text,
    /// <summary>A word that an input method has not finished; an empty one ends it.</summary>
    Draft,
    Wheel,
    /// <summary>The window has lost the focus: everything held is released.</summary>
    LetGo,
}
