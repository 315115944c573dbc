using Engine;

namespace QV.Core.Extend;

/// <summary>Named colours, their hexadecimal form, and a comparison that ignores alpha.</summary>
public static partial class ColorEx
{
    private static readonly List<Color> AvailableColors = [];

    /// <summary>"#RRGGBBFF": the alpha is always written as opaque.</summary>
    public static string ConvertColorToHexStr(Color color) =>
        $"#{Channel(color.r):X2}{Channel(color.g):X2}{Channel(color.b):X2}FF";

    /// <summary>The four channels without leading zeros.</summary>
    public static string ConvertColorToHexStrA(Color color) =>
        $"#{Channel(color.r):X}{Channel(color.g):X}{Channel(color.b):X}{Channel(color.a):X}";

    /// <summary>A random colour of the palette; none repeats until all have been used.</summary>
    public static Color GetAvailableColor()
    {
        if (AvailableColors.Count == 0)
            AvailableColors.AddRange(Colors);
        var index = Random.Shared.Next(Math.Max(1, AvailableColors.Count - 1));
        var color = AvailableColors[index];
        AvailableColors.RemoveAt(index);
        return color;
    }

    /// <summary>Whether red, green and blue are equal; ignores alpha.</summary>
    public static bool IsSameColor(Color color1, Color color2) =>
        color1.r == color2.r && color1.g == color2.g && color1.b == color2.b;

    private static int Channel(float value) => (int)(value * 255);
}
