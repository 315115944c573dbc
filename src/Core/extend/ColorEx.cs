using Engine;

namespace QV.Core.Extend;

/// <summary>Named colours, their text for colour tags, and the test whether two look alike.</summary>
public static partial class ColorEx
{
    private static readonly List<Color> _availableColors = [];

    /// <summary>"#RRGGBBFF": the alpha is always written as opaque.</summary>
    public static string ConvertColorToHexStr(Color iColor) =>
        $"#{Channel(iColor.r):X2}{Channel(iColor.g):X2}{Channel(iColor.b):X2}FF";

    /// <summary>The four channels without leading zeros.</summary>
    public static string ConvertColorToHexStrA(Color iColor) =>
        $"#{Channel(iColor.r):X}{Channel(iColor.g):X}{Channel(iColor.b):X}{Channel(iColor.a):X}";

    /// <summary>A random colour that has not been handed out since the palette was last used up.</summary>
    public static Color GetAvailableColor()
    {
        if (_availableColors.Count == 0)
            _availableColors.AddRange(Colors);
        var index = new Random().Next(0, Math.Max(1, _availableColors.Count - 1));
        var color = _availableColors[index];
        _availableColors.RemoveAt(index);
        return color;
    }

    /// <summary>Whether red, green and blue are equal; the alpha does not count.</summary>
    public static bool IsSameColor(Color iColor1, Color iColor2) =>
        iColor1.r == iColor2.r && iColor1.g == iColor2.g && iColor1.b == iColor2.b;

    private static int Channel(float value) => (int)(value * 255);
}
