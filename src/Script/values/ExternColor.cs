namespace as3;

/// <summary>Colours as scripts write them: packed numbers, "#RRGGBB", "255, 128, 0".</summary>
public static class ExternColor
{
    private static readonly Map<string, Color> ColorsByText = [];

    public static uint Color2RGB(Color color) => color.Bits >> 8;

    public static uint Color2ARGB(Color color) => (color.Bits >> 8) | (color.Bits << 24);

    public static Color RGB2Color(uint rgb) => Color.FromBits((rgb << 8) | 255);

    public static Color RGBA2Color(uint rgb, double alpha) => RGB2Color(rgb).WithAlpha((float)alpha);

    public static Color ARGB2Color(uint argb) => Color.FromBits((argb << 8) | (argb >> 24));

    public static Color parseColor(uint rgba) => Color.FromBits(rgba);

    /// <summary>Reads "#RRGGBB" and "#RRGGBBAA"; in the short forms, a 0 is added after each digit.</summary>
    public static Color hexToColor(string hex)
    {
        hex = hex.Replace("0x", "");
        if (!hex.StartsWith('#'))
            return Color.White;
        if (hex.Length < 7)
            hex = "#" + string.Concat(hex[1..].Select(digit => digit + "0"));
        if (hex.Length < 9)
            hex = hex[..7] + "FF";
        return Color.FromBits(uint.Parse(hex[1..9], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture));
    }

    public static Color TryConvertToColor(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return Color.White;
        if (ColorsByText.TryGetValue(text, out var known))
            return known;
        return ColorsByText[text] = text.StartsWith('#') ? hexToColor(text) : FromParts(text);
    }

    private static Color FromParts(string text)
    {
        var parts = new[] { 1f, 1f, 1f, 1f };
        var given = text.Replace(" ", "").Split(',', '#');
        for (var i = 0; i < given.Length; i++)
            parts[i] = given[i] == "" ? 1 : int.Parse(given[i], CultureInfo.InvariantCulture) / 255f;
        return new(parts[0], parts[1], parts[2], parts[3]);
    }
}
