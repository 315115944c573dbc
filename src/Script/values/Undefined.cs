namespace as3;

/// <summary>The value of missing members; its only instance is <see cref="FlashCore.undefined"/>.</summary>
public sealed class Undefined
{
    internal Undefined()
    {
    }

    public override string ToString() => "undefined";

    public static implicit operator bool(Undefined value) => false;
    public static implicit operator int(Undefined value) => 0;
    public static implicit operator double(Undefined value) => double.NaN;
    public static implicit operator float(Undefined value) => float.NaN;
    public static implicit operator string?(Undefined value) => null;
    public static implicit operator Array?(Undefined value) => null;
    public static implicit operator Undefined(int value) => FlashCore.undefined;
    public static implicit operator Undefined(bool value) => FlashCore.undefined;
    public static implicit operator Undefined(Array value) => FlashCore.undefined;
    public static implicit operator Undefined?(string value) => null;
}
