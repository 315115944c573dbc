namespace Engine;

/// <summary>How a text is set where its tags don't say otherwise.</summary>
/// <param name="Size">The type size.</param>
/// <param name="Width">Where lines end; infinite when only the text's own breaks count.</param>
public readonly record struct TextStyle(float Size, bool IsBold, bool IsRich, float LineSpacing, float Width);
