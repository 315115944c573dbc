namespace as3;

/// <summary>Compound assignments: read a value, change it and write it back.</summary>
public static partial class FRef
{
    public static object selfAdd(object from, object key, object? value)
    {
        var current = getProperty(from, key);
        return setProperty(from, key, IsNumber(current) && IsNumber(value)
            ? Double(current) + Double(value)
            : TextForm.Of(current) + TextForm.Of(value));
    }

    public static object selfSub(object from, object key, object? value) =>
        setProperty(from, key, Double(getProperty(from, key)) - Double(value));

    public static object selfMul(object from, object key, object? value) =>
        setProperty(from, key, Double(getProperty(from, key)) * Double(value));

    public static object selfDiv(object from, object key, object? value) =>
        setProperty(from, key, Double(getProperty(from, key)) / Double(value));

    public static object selfMod(object from, object key, object? value) =>
        setProperty(from, key, Double(getProperty(from, key)) % Double(value));

    public static int incAndGet(object from, object key) => Step(from, key, 1);

    public static int decAndGet(object from, object key) => Step(from, key, -1);

    // The scripts' compiler relies on these two returning the new value.
    public static int getThenInc(object from, object key) => Step(from, key, 1);

    public static int getThenDec(object from, object key) => Step(from, key, -1);

    private static int Step(object from, object key, int by)
    {
        var value = unchecked((int)getProperty(from, key)! + by);
        setProperty(from, key, value);
        return value;
    }

    private static double Double(object? value) => Convert.ToDouble(value, CultureInfo.InvariantCulture);

    private static bool IsNumber(object? value) => value is int or uint or short or ushort or long or double or float or decimal;
}
