using System.IO.Compression;
using System.Text;

namespace LoomC.DataStruct.Binary;

/// <summary>Compresses bytes with plain Deflate, without a header.</summary>
public static class BinaryUtils
{
    public static byte[] Compress(string text) => Compress(Encoding.UTF8.GetBytes(text));

    public static byte[] Compress(byte[] bytes)
    {
        using var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Optimal))
            deflate.Write(bytes);
        return packed.ToArray();
    }
}
