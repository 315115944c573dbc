namespace as3;

/// <summary>A constant that equals every falsy value.</summary>
public class FlashConsts
{
    public static bool ToBoolean(object? value) => value is null;

    public static bool operator ==(FlashConsts? constant, object? value) =>
        constant is null ? value is null : !Convert.ToBoolean(value, CultureInfo.InvariantCulture);

    public static bool operator !=(FlashConsts? constant, object? value) => !(constant == value);

    public static bool operator true(FlashConsts constant) => false;
    public static bool operator false(FlashConsts constant) => true;

    public override bool Equals(object? obj) => ReferenceEquals(this, obj);
    public override int GetHashCode() => 0;
}
