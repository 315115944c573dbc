using System.Globalization;
using Engine;

/// <summary>Parses values in the texts of the data and the screens.</summary>
public static partial class StringUtil
{
    public static int ToInt(string? s, int def) => int.TryParse(s, CultureInfo.InvariantCulture, out var value) ? value : def;

    public static long ToLong(string? s, long def) => long.TryParse(s, CultureInfo.InvariantCulture, out var value) ? value : def;

    public static float ToFloat(string? s, float def) => float.TryParse(s, CultureInfo.InvariantCulture, out var value) ? value : def;

    public static double ToDouble(string? s, double def) => double.TryParse(s, CultureInfo.InvariantCulture, out var value) ? value : def;

    /// <summary>Accepts only "1" and "0".</summary>
    public static bool TryParse(string? s, out bool v)
    {
        v = s == "1";
        return v || s == "0";
    }

    /// <summary>Fills the list up to the first text that is no number.</summary>
    public static bool TryParse(string[]? a, List<int> l)
    {
        l.Clear();
        foreach (var text in a ?? [])
        {
            if (!int.TryParse(text, CultureInfo.InvariantCulture, out var value))
                return false;
            l.Add(value);
        }
        return true;
    }

    /// <summary>Fills the list with the pieces that are numbers.</summary>
    public static void Parse(string? s, List<int> l, char split)
    {
        l.Clear();
        foreach (var piece in s?.Split(split) ?? [])
            if (int.TryParse(piece, CultureInfo.InvariantCulture, out var value))
                l.Add(value);
    }

    /// <summary>Reads "1,2,3" and "x=1,y=2,z=3"; an empty text is the zero vector.</summary>
    public static bool TryParse(string? s, out Vector3 v, char split)
    {
        v = Vector3.Zero;
        if (string.IsNullOrEmpty(s))
            return true;
        var pieces = s.Split(split);
        if (pieces.Length < 3)
        {
            Log.Error("ParseVector error :" + s);
            return false;
        }
        return Part(pieces[0], s, ref v.x) && Part(pieces[1], s, ref v.y) && Part(pieces[2], s, ref v.z);
    }

    /// <summary>Reads "12" and "12%"; the second as 0.12.</summary>
    public static bool TryParsePercent(string s, out bool isPercent, out float val)
    {
        isPercent = s.EndsWith('%');
        var success = float.TryParse(isPercent ? s[..^1] : s, CultureInfo.InvariantCulture, out val);
        if (isPercent)
            val /= 100;
        return success;
    }

    private static bool Part(string piece, string whole, ref float value)
    {
        if (float.TryParse(piece.Trim(), CultureInfo.InvariantCulture, out var number))
        {
            value = number;
            return true;
        }
        var sides = piece.Split('=');
        if (sides.Length >= 2 && float.TryParse(sides[1].Trim(), CultureInfo.InvariantCulture, out number))
        {
            value = number;
            return true;
        }
        Log.Error((sides.Length < 2 ? "ParseVector error2 :" : "ParseVector error3 :") + whole);
        return false;
    }
}
