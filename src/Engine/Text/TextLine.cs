namespace Engine;

/// <summary>A line of a text layout.</summary>
/// <param name="FirstIndex">The index of its start in the original text.</param>
/// <param name="First">The index of its first letter in <see cref="TextLayout.Letters"/>.</param>
/// <param name="Baseline">The distance from the top of the text to the baseline.</param>
public readonly record struct TextLine(int FirstIndex, int First, int Count, float Width, float Height, float Baseline);
