namespace QV.Core.Utils;

/// <summary>Reads and sets bit flags.</summary>
public static class UtilsBytes
{
    /// <summary>Whether all bits of the mask are set; an empty mask matches only 0.</summary>
    public static bool CheckBytes(int value, int bits) => bits == 0 ? value == 0 : (value & bits) == bits;

    /// <summary>Sets or clears the mask's bits; clearing with an empty mask clears everything.</summary>
    public static int SetBytes(int value, int bits, bool isOn) =>
        isOn ? value | bits : bits == 0 ? 0 : value & ~bits;
}
