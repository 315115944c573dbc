namespace Engine;

/// <summary>A line of a text that was laid out.</summary>
/// <param name="FirstIndex">Where it begins in the text as written.</param>
/// <param name="First">Its first letter in <see cref="TextLayout.Letters"/>.</param>
/// <param name="Baseline">How far below the top of the text its letters stand.</param>
public readonly record struct TextLine(int FirstIndex, int First, int Count, float Width, float Height, float Baseline);
