namespace as3.flash.utils;

/// <summary>The names of the two byte orders.</summary>
public class Endian
{
    public const string BIG_ENDIAN = "bigEndian";
    public const string LITTLE_ENDIAN = "littleEndian";
}
