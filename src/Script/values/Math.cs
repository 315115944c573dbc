namespace as3;

/// <summary>The scripts' math functions; angles are in radians.</summary>
public static class Math
{
    public const double E = 2.71828182845905;
    public const double LN10 = 2.302585092994046;
    public const double LN2 = 0.6931471805599453;
    public const double LOG10E = 0.4342944819032518;
    public const double LOG2E = 1.4426950408889634;
    public const double PI = 3.141592653589793;
    public const double SQRT1_2 = 0.7071067811865476;
    public const double SQRT2 = 1.4142135623730951;

    public static double abs(double value) => System.Math.Abs(value);
    public static double acos(double value) => System.Math.Acos(value);
    public static double asin(double value) => System.Math.Asin(value);
    public static double atan(double value) => System.Math.Atan(value);
    public static double atan2(double y, double x) => System.Math.Atan2(y, x);
    public static double cos(double value) => System.Math.Cos(value);
    public static double sin(double value) => System.Math.Sin(value);
    public static double tan(double value) => System.Math.Tan(value);
    public static double exp(double value) => System.Math.Exp(value);
    public static double log(double value) => System.Math.Log(value);
    public static double sqrt(double value) => System.Math.Sqrt(value);
    public static double ceil(double value) => System.Math.Ceiling(value);
    public static double floor(double value) => System.Math.Floor(value);
    public static double random() => Random.Range();

    /// <summary>Rounds to the nearest integer, and halves to the even one.</summary>
    public static double round(double value) => System.Math.Round(value, MidpointRounding.ToEven);

    public static double pow(double value, double exponent)
    {
        if (double.IsNaN(value) || double.IsNaN(exponent))
            return double.NaN;
        if (double.IsInfinity(exponent) ? value == -1 : value < 0 && exponent % 1 != 0)
            return double.NaN;
        var result = System.Math.Pow(value, exponent);
        // Adding zero turns a negative zero into a positive one.
        return result + 0.0;
    }

    public static double max(int a, int b) => a > b ? a : b;

    // Existing scripts expect the result in single precision.
    public static double max(double a, double b) => (float)a > (float)b ? (float)a : (float)b;
    public static double max(float a, float b) => a > b ? a : b;
    public static double max(params int[] values) => values.Length == 0 ? 0 : values.Max();
    public static double max(params float[] values) => Best(values, (value, best) => value > best);
    public static double max(params double[] values) => Best([.. values.Select(value => (float)value)], (value, best) => value > best);

    public static double min(double a, double b) => a < b || double.IsNaN(a) ? a : b;
    public static double min(params int[] values) => values.Length == 0 ? 0 : values.Min();
    public static double min(params float[] values) => Best(values, (value, best) => value < best);

    private static float Best(float[] values, Func<float, float, bool> better)
    {
        var best = values.FirstOrDefault();
        foreach (var value in values)
            if (better(value, best))
                best = value;
        return best;
    }
}
