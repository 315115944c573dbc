namespace as3;

/// <summary>The number formatting methods that scripts know.</summary>
public static class __ExternNumber
{
    public static string toFixed(int self, int format) => toFixed((double)self, format);

    public static string toFixed(double self, int format)
    {
        var pattern = format > 0 ? "0." + new string('0', format) : "0";
        // The third part is for what is rounded to zero, which has no sign.
        return self.ToString($"{pattern};-{pattern};{pattern}", CultureInfo.InvariantCulture);
    }

    public static string ToString(int self, int format) =>
        format == 16 ? self.ToString("X2", CultureInfo.InvariantCulture) : toFixed(self, format);

    public static string toPrecision(int self, int format) => toPrecision((double)self, format);

    public static string toPrecision(double self, int format) =>
        self.ToString("E" + System.Math.Max(format, 0), CultureInfo.InvariantCulture);
}
