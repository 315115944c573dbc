using System.Text;
using QV.Core.Utils;

/// <summary>Reads paths that share their beginning with the one before, and their ending with many.</summary>
internal static class PackedPath
{
    /// <param name="isKnown">False for an ending of a newer format, which is left out.</param>
    public static string Read(BinaryReader reader, string last, out bool isKnown)
    {
        var shared = reader.ReadByte();
        var suffix = reader.ReadByte();
        isKnown = suffix < UtilsJab.Suffixes.Count;
        return last[..shared] + Encoding.UTF8.GetString(reader.ReadBytes(reader.ReadUInt16())) + (isKnown ? UtilsJab.Suffixes[suffix] : "");
    }
}
