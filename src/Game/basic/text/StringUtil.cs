using System.Globalization;
using Engine;

/// <summary>Parses values in the texts of the data and the screens.</summary>
public static partial class StringUtil
{
    public static int ToInt(string? text, int defaultValue) => int.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static long ToLong(string? text, long defaultValue) => long.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static float ToFloat(string? text, float defaultValue) => float.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static double ToDouble(string? text, double defaultValue) => double.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    /// <summary>Accepts only "1" and "0".</summary>
    public static bool TryParse(string? text, out bool value)
    {
        value = text == "1";
        return value || text == "0";
    }

    /// <summary>Fills the list up to the first text that is no number.</summary>
    public static bool TryParse(string[]? texts, List<int> numbers)
    {
        numbers.Clear();
        foreach (var text in texts ?? [])
        {
            if (!int.TryParse(text, CultureInfo.InvariantCulture, out var value))
                return false;
            numbers.Add(value);
        }
        return true;
    }

    /// <summary>Fills the list with the pieces that are numbers.</summary>
    public static void Parse(string? text, List<int> numbers, char separator)
    {
        numbers.Clear();
        foreach (var piece in text?.Split(separator) ?? [])
            if (int.TryParse(piece, CultureInfo.InvariantCulture, out var value))
                numbers.Add(value);
    }

    /// <summary>Reads "1,2,3" and "x=1,y=2,z=3"; an empty text is the zero vector.</summary>
    public static bool TryParse(string? text, out Vector3 vector, char separator)
    {
        vector = Vector3.Zero;
        if (string.IsNullOrEmpty(text))
            return true;
        var pieces = text.Split(separator);
        if (pieces.Length < 3)
        {
            Log.Error("ParseVector error :" + text);
            return false;
        }
        return Part(pieces[0], text, ref vector.x) && Part(pieces[1], text, ref vector.y) && Part(pieces[2], text, ref vector.z);
    }

    /// <summary>Reads "12" and "12%"; the second as 0.12.</summary>
    public static bool TryParsePercent(string text, out bool isPercent, out float value)
    {
        isPercent = text.EndsWith('%');
        var success = float.TryParse(isPercent ? text[..^1] : text, CultureInfo.InvariantCulture, out value);
        if (isPercent)
            value /= 100;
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
