namespace as3;

/// <summary>A number that remembers whether it is whole (64 bits) or a double.</summary>
public class Number
{
    /// <summary>The largest whole number: scripts know no infinite one.</summary>
    public static int POSITIVE_INFINITY = int.MaxValue;

    public static double NaN = double.NaN;

    private bool isLong;
    private long longValue;
    private double doubleValue;

    public Number(Number number) => (isLong, longValue, doubleValue) = (number.isLong, number.longValue, number.doubleValue);

    public Number(string? text)
    {
        isLong = text?.Contains('.') != true;
        if (isLong)
            longValue = Convert.ToInt64(text, CultureInfo.InvariantCulture);
        else
            doubleValue = Convert.ToDouble(text, CultureInfo.InvariantCulture);
    }

    public Number(double value) => doubleValue = value;

    public Number(long value) => (isLong, longValue) = (true, value);

    private double Value => isLong ? longValue : doubleValue;

    public static implicit operator Number(double value) => new(value);
    public static implicit operator Number(long value) => new(value);
    public static explicit operator double(Number number) => number.Value;
    public static explicit operator float(Number number) => number.isLong ? number.longValue : (float)number.doubleValue;
    public static explicit operator long(Number number) => number.isLong ? number.longValue : Convert.ToInt64(number.doubleValue);
    public static explicit operator int(Number number) =>
        number.isLong ? unchecked((int)number.longValue) : WideCast.Truncate(number.doubleValue);

    public static Number operator +(Number a, Number b) => a.isLong & b.isLong ? unchecked(a.longValue + b.longValue) : a.Value + b.Value;
    public static Number operator -(Number a, Number b) => a.isLong & b.isLong ? unchecked(a.longValue - b.longValue) : a.Value - b.Value;
    public static Number operator *(Number a, Number b) => a.isLong & b.isLong ? unchecked(a.longValue * b.longValue) : a.Value * b.Value;
    public static Number operator /(Number a, Number b) => a.Value / b.Value;

    public static Number operator %(Number a, Number b)
    {
        if (!(a.isLong & b.isLong))
            return a.Value % b.Value;
        return b.longValue switch
        {
            0 => a.longValue,
            -1 => 0L,
            _ => a.longValue % b.longValue,
        };
    }

    // The scripts' numbers change in place: all holders of this one see the new value.
    public static Number operator -(Number number) => number.Set(unchecked(-number.longValue), -number.doubleValue);
    public static Number operator ++(Number number) => number.Set(unchecked(number.longValue + 1), number.doubleValue + 1);
    public static Number operator --(Number number) => number.Set(unchecked(number.longValue - 1), number.doubleValue - 1);

    public static bool operator ==(Number a, Number b) => a.isLong == b.isLong && (a.isLong ? a.longValue == b.longValue : a.doubleValue == b.doubleValue);
    public static bool operator !=(Number a, Number b) => !(a == b);
    public static bool operator ==(Number a, double b) => a.Value == b;
    public static bool operator !=(Number a, double b) => !(a == b);
    public static bool operator ==(Number a, float b) => (float)a == b;
    public static bool operator !=(Number a, float b) => !(a == b);
    public static bool operator ==(Number a, long b) => a.isLong ? a.longValue == b : a.doubleValue == b;
    public static bool operator !=(Number a, long b) => !(a == b);
    public static bool operator ==(double a, Number b) => b == a;
    public static bool operator !=(double a, Number b) => b != a;
    public static bool operator ==(float a, Number b) => b == a;
    public static bool operator !=(float a, Number b) => b != a;
    public static bool operator ==(long a, Number b) => b == a;
    public static bool operator !=(long a, Number b) => b != a;

    // A whole number is true, 0 included.
    public static bool operator true(Number number) => number.isLong || !double.IsNaN(number.doubleValue);
    public static bool operator false(Number number) => !(number.isLong || !double.IsNaN(number.doubleValue));

    public static bool isNaN(Number number) => !number.isLong && double.IsNaN(number.doubleValue);
    public static bool isNaN(long number) => false;
    public static bool isNaN(double number) => double.IsNaN(number);
    public static bool isNaN(object? value) => value is null;

    public override bool Equals(object? obj) => obj switch
    {
        null => throw new NullReferenceException(),
        Number other => this == other,
        _ => isLong ? longValue == (long)obj : doubleValue == (double)obj,
    };

    public override int GetHashCode() => isLong ? longValue.GetHashCode() : doubleValue.GetHashCode();

    public override string ToString() => isLong ? TextForm.Of(longValue) : TextForm.Of(doubleValue);

    private Number Set(long whole, double fraction)
    {
        if (isLong)
            longValue = whole;
        else
            doubleValue = fraction;
        return this;
    }
}
