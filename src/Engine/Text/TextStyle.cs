namespace Engine;

/// <summary>The default style of a text, which its tags can change.</summary>
/// <param name="Size">The font size.</param>
/// <param name="Width">The width at which lines are wrapped; infinite for no wrapping.</param>
/// <param name="Lines">The number of lines there is room for, if a text may use more than it needs so that they end with clauses.</param>
public readonly record struct TextStyle(float Size, bool IsBold, bool IsRich, float LineSpacing, float Width, int Lines = 0);
