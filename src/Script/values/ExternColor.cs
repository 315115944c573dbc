namespace as3;

/// <summary>Colours as scripts write them: packed numbers, "#RRGGBB", "255, 128, 0".</summary>
public static class ExternColor
{
    private static readonly Map<string, Color> Color_bufs = [];

    public static uint Color2RGB(Color col) => col.Bits >> 8;

    public static uint Color2ARGB(Color col) => (col.Bits >> 8) | (col.Bits << 24);

    public static Color RGB2Color(uint val) => Color.FromBits((val << 8) | 255);

    public static Color RGBA2Color(uint val, double alpha) => RGB2Color(val).WithAlpha((float)alpha);

    public static Color ARGB2Color(uint val) => Color.FromBits((val << 8) | (val >> 24));

    public static Color parseColor(uint v) => Color.FromBits(v);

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

    public static Color TryConvertToColor(string? str_color)
    {
        if (string.IsNullOrEmpty(str_color))
            return Color.White;
        if (Color_bufs.TryGetValue(str_color, out var known))
            return known;
        return Color_bufs[str_color] = str_color.StartsWith('#') ? hexToColor(str_color) : FromParts(str_color);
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
