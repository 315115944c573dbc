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

    public static double abs(double val) => System.Math.Abs(val);
    public static double acos(double val) => System.Math.Acos(val);
    public static double asin(double val) => System.Math.Asin(val);
    public static double atan(double val) => System.Math.Atan(val);
    public static double atan2(double y, double x) => System.Math.Atan2(y, x);
    public static double cos(double val) => System.Math.Cos(val);
    public static double sin(double val) => System.Math.Sin(val);
    public static double tan(double val) => System.Math.Tan(val);
    public static double exp(double val) => System.Math.Exp(val);
    public static double log(double val) => System.Math.Log(val);
    public static double sqrt(double val) => System.Math.Sqrt(val);
    public static double ceil(double val) => System.Math.Ceiling(val);
    public static double floor(double val) => System.Math.Floor(val);
    public static double random() => Random.Range();

    /// <summary>Rounds to the nearest integer, and halves to the even one.</summary>
    public static double round(double val) => System.Math.Round(val, MidpointRounding.ToEven);

    public static double pow(double src, double pow)
    {
        if (double.IsNaN(src) || double.IsNaN(pow))
            return double.NaN;
        if (double.IsInfinity(pow) && src == -1)
            return double.NaN;
        var result = System.Math.Pow(src, pow);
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
