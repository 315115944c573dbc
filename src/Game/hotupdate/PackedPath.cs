using System.Text;
using QV.Core.Utils;

/// <summary>Reads compressed paths: each has a prefix in common with the one before, and a suffix from a table.</summary>
internal static class PackedPath
{
    /// <param name="isKnown">False for a suffix of a newer format, which is left out.</param>
    public static string Read(BinaryReader reader, string last, out bool isKnown)
    {
        var shared = reader.ReadByte();
        var suffix = reader.ReadByte();
        isKnown = suffix < UtilsJab.Suffixes.Count;
        return last[..shared] + Encoding.UTF8.GetString(reader.ReadBytes(reader.ReadUInt16())) + (isKnown ? UtilsJab.Suffixes[suffix] : "");
    }
}
