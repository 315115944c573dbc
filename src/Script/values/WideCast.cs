namespace as3;

/// <summary>The loose type conversions of scripts.</summary>
public class WideCast
{
    private static readonly CultureInfo Culture = CultureInfo.InvariantCulture;

    public static int ToInt(object? obj) => obj switch
    {
        Undefined => 0,
        string text => int.TryParse(text, NumberStyles.Integer, Culture, out var number) ? number : 0,
        double number => Truncate(number),
        _ => Convert.ToInt32(obj, Culture),
    };

    public static uint ToUint(object? obj) => obj switch
    {
        string text => string2Uint(text),
        Undefined => 0,
        _ => Convert.ToUInt32(obj, Culture),
    };

    public static double ToDouble(object? obj) => obj switch
    {
        string text => DoubleTryParse(text),
        IConvertible value => OrNaN(value, number => number.ToDouble(Culture)),
        _ => double.NaN,
    };

    public static float ToFloat(object? obj) => obj switch
    {
        string text => Finite(string2Float(text), text),
        IConvertible value => (float)OrNaN(value, number => number.ToSingle(Culture)),
        _ => float.NaN,
    };

    /// <summary>Every text except the empty one is true, even "0" and "false".</summary>
    public static bool ToBoolean(object? obj) => obj switch
    {
        null or Undefined => false,
        string text => text != "",
        double number => number != 0 && !double.IsNaN(number),
        IConvertible value => value.ToBoolean(Culture),
        _ => true,
    };

    public static bool ToBoolean(bool value) => value;
    public static bool ToBoolean(long value) => value != 0;
    public static bool ToBoolean(ulong value) => value != 0;
    public static bool ToBoolean(decimal value) => value != 0;
    public static bool ToBoolean(double value) => value != 0 && !double.IsNaN(value);
    public static bool ToBoolean(char value) => Convert.ToBoolean(value);
    public static bool ToBoolean(DateTime value) => Convert.ToBoolean(value);
    public static bool ToBoolean(string? value) => Convert.ToBoolean(value, Culture);
    public static bool ToBoolean(string? value, IFormatProvider? provider) => Convert.ToBoolean(value, provider);
    public static bool ToBoolean(object? value, IFormatProvider? provider) => ToBoolean(value);

    public static bool CheckAbleTooBoolean(object? obj) => obj is IConvertible;

    public static string? ObjectToString(object? obj) => TextForm.OrNull(obj);

    public static double getDouble(object? obj) => obj is Number number ? (double)number : Convert.ToDouble(obj, Culture);

    /// <summary>Parses a decimal number, or a hexadecimal one if the text contains "0x".</summary>
    public static int string2Int(string? text)
    {
        if (text is null)
            return 0;
        if (text.Contains("0x"))
            return unchecked((int)Hexadecimal(text));
        return int.TryParse(text, NumberStyles.Integer, Culture, out var number) ? number : 0;
    }

    public static uint string2Uint(string hex)
    {
        if (hex.Contains("0x"))
            return Hexadecimal(hex);
        return uint.TryParse(hex, NumberStyles.Integer, Culture, out var number) ? number : 0;
    }

    public static float string2Float(string? text) => float.TryParse(text, Culture, out var number) ? number : float.NaN;

    public static double DoubleTryParse(string? text) => double.TryParse(text, Culture, out var number) ? number : double.NaN;

    public static double parseFloat(string? text) => DoubleTryParse(text);

    /// <summary>Adds numbers; concatenates everything else as text.</summary>
    public static object add(object? lhs, object? rhs)
    {
        lhs ??= "null";
        rhs ??= "null";
        if (lhs is string || rhs is string)
            return TextForm.Of(lhs) + TextForm.Of(rhs);
        if (lhs is double || rhs is double)
            return Convert.ToDouble(lhs, Culture) + Convert.ToDouble(rhs, Culture);
        if (lhs is int || rhs is int)
            return unchecked(Convert.ToInt32(lhs, Culture) + Convert.ToInt32(rhs, Culture));
        return TextForm.Of(lhs) + TextForm.Of(rhs);
    }

    public static double add(double lhs, double rhs) => lhs + rhs;

    /// <summary>The product of two fixed-point numbers, which are scaled by 10,000.</summary>
    public static int snMul(int one, int two) => checked((int)((long)one * two / 10000));

    /// <summary>Loose equality: null equals undefined, and a text equals every value with the same text form.</summary>
    public static bool CompareAnyType(object? lhs, object? rhs)
    {
        if (lhs is null or Undefined || rhs is null or Undefined)
            return lhs is null or Undefined && rhs is null or Undefined;
        if (lhs is string || rhs is string)
            return TextForm.Of(lhs) == TextForm.Of(rhs);
        if (lhs is int or double && rhs is int or double)
            return Convert.ToDouble(lhs, Culture).Equals(Convert.ToDouble(rhs, Culture));
        return lhs.Equals(rhs);
    }

    public static bool CompareStringAndObject(object? lhs, object? rhs)
    {
        if (lhs is null or Undefined || rhs is null or Undefined)
            return lhs is null or Undefined && rhs is null or Undefined;
        return lhs is string || rhs is string ? TextForm.Of(lhs) == TextForm.Of(rhs) : ReferenceEquals(lhs, rhs);
    }

    public static Array? ObjectToASArray(object? obj) => obj switch
    {
        null => null,
        Array array => array,
        object?[] values => CSArrayToASArray(values),
        _ => throw new InvalidCastException($"{obj.GetType()} is no array."),
    };

    public static Array CSArrayToASArray(object?[] values) => (Array)values;

    public static AS3DynamicObject ObjectToAS3Dynamic(object? obj) => obj switch
    {
        null => throw new NullReferenceException(),
        AS3DynamicObject dynamic => dynamic,
        string => new(),
        _ => throw new Exception("Object To AS3DynamicObject TODO: " + obj.GetType().FullName),
    };

    public static bool isType(object obj, Type t) => obj.GetType() == t;

    public static bool isType(Type t1, Type t2) => t1 == t2;

    /// <summary>Truncates and clamps to the range of int; infinity becomes the minimum.</summary>
    internal static int Truncate(double number) => number switch
    {
        _ when double.IsNaN(number) => 0,
        _ when double.IsInfinity(number) => int.MinValue,
        _ => (int)System.Math.Clamp(number, int.MinValue, int.MaxValue),
    };

    private static uint Hexadecimal(string text) => uint.Parse(text.Replace("0x", ""), NumberStyles.AllowHexSpecifier, Culture);

    private static double OrNaN(IConvertible value, Func<IConvertible, double> convert)
    {
        try
        {
            return convert(value);
        }
        catch (Exception failure) when (failure is InvalidCastException or FormatException or OverflowException)
        {
            return double.NaN;
        }
    }

    // A number out of range is parsed as infinity, but must become NaN.
    private static float Finite(float number, string text) =>
        float.IsInfinity(number) && text.Any(char.IsAsciiDigit) ? float.NaN : number;
}
