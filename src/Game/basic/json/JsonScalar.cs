using System.Globalization;
using System.Numerics;
using Newtonsoft.Json;

/// <summary>Converts a number, text or flag from JSON to the target type.</summary>
internal static class JsonScalar
{
    public static object Convert(object value, Type type)
    {
        if (value is long and >= int.MinValue and <= int.MaxValue)
            value = (int)(long)value;
        if (type.IsInstanceOfType(value))
            return value;
        try
        {
            var fitting = type == typeof(PropertyValue) ? Tagged(value)
                : type.IsEnum ? value is int or long ? Enum.ToObject(type, value) : null
                : Fit(value, type) ?? ByOperator(value, type);
            if (fitting is not null)
                return fitting;
        }
        catch (Exception failure) when (failure is OverflowException or FormatException)
        {
        }
        throw new JsonReaderException($"Can't assign value '{value}' (type {value.GetType()}) to type {type}");
    }

    private static PropertyValue? Tagged(object value) => value switch
    {
        int number => new(number),
        long number => new(number),
        double number => new((float)number),
        string text => new(text),
        _ => null,
    };

    private static object? Fit(object value, Type type) => (value, Type.GetTypeCode(type)) switch
    {
        (long number, TypeCode.Int32) => unchecked((int)number),
        (int or long or BigInteger, >= TypeCode.SByte and <= TypeCode.Double) =>
            value is BigInteger big ? System.Convert.ChangeType((decimal)big, type, CultureInfo.InvariantCulture)
            : System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture),
        // The writer puts these in quotes.
        ("NaN" or "Infinity" or "-Infinity", TypeCode.Single or TypeCode.Double) => System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture),
        (double number, TypeCode.Single) => (float)number,
        (double number, TypeCode.Int32) => (int)number,
        (double number, TypeCode.Int64) => (long)number,
        (double number, TypeCode.Decimal) => (decimal)number,
        (string { Length: 1 } text, TypeCode.Char) => text[0],
        (string text, TypeCode.DateTime) => DateTime.Parse(text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind),
        _ => null,
    };

    private static object? ByOperator(object value, Type type) =>
        type.GetMethod("op_Implicit", [value.GetType()]) is { } convert && convert.ReturnType == type ? convert.Invoke(null, [value]) : null;
}
