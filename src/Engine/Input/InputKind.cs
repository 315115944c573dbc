namespace Engine;

/// <summary>The kinds of input events.</summary>
public enum InputKind
{
    Button,
    Key,
    Text,
    /// <summary>The unfinished text of an input method; an empty one ends it.</summary>
    Draft,
    Wheel,
    /// <summary>The window has lost the focus, or a finger to a gesture of the system: everything held is released.</summary>
    LetGo,
}
