namespace Engine;

/// <summary>The default style of a text, which its tags can change.</summary>
/// <param name="Size">The font size.</param>
/// <param name="Width">The width at which lines are wrapped; infinite for no wrapping.</param>
public readonly record struct TextStyle(float Size, bool IsBold, bool IsRich, float LineSpacing, float Width);
