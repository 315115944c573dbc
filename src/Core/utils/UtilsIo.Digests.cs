using System.Buffers.Binary;
using System.Security.Cryptography;
using QV.Core.Logs;

namespace QV.Core.Utils;

public static partial class UtilsIo
{
    private const int FingerprintEnd = 100;

    /// <summary>The MD5 of a file in lower-case hexadecimal.</summary>
    public static string? GenerateMd5OfFile(string? filePath, out long fileSize)
    {
        fileSize = 0;
        if (!File.Exists(filePath))
        {
            Logger.Error($"UtilsIo::GenerateMd5OfFile():File not exist!(Path:{filePath})");
            return null;
        }
        using var file = File.OpenRead(filePath);
        fileSize = file.Length;
        var digest = MD5.HashData(file);
        if (file.Position == fileSize)
            return ShortHex(digest, true);
        Logger.Error($"UtilsIo::GenerateMd5OfFile():Failed!(Path:{filePath} Len:{fileSize}/Read:{file.Position})");
        return null;
    }

    /// <summary>An XOR checksum; never 0.</summary>
    public static uint GenerateCRC(byte[] input) => GenerateCRC(new MemoryStream(input, false));

    public static uint GenerateCRC(Stream stream)
    {
        Span<byte> bytes = stackalloc byte[2 * FingerprintEnd];
        if (stream.Length < bytes.Length)
        {
            bytes = bytes[..(int)(stream.Length - stream.Position)];
            stream.ReadExactly(bytes);
        }
        else
        {
            // Only the first and last bytes of a long file are read.
            stream.ReadExactly(bytes[..FingerprintEnd]);
            stream.Seek(-FingerprintEnd, SeekOrigin.End);
            stream.ReadExactly(bytes[FingerprintEnd..]);
        }

        uint sum = 0;
        for (; bytes.Length >= 4; bytes = bytes[4..])
            sum ^= BinaryPrimitives.ReadUInt32LittleEndian(bytes);
        if (bytes.Length >= 2)
        {
            sum ^= BinaryPrimitives.ReadUInt16LittleEndian(bytes);
            bytes = bytes[2..];
        }
        if (bytes.Length > 0)
            sum ^= bytes[0];
        return sum == 1 ? 1 : sum ^ 1;
    }

    public static uint GenerateCRCByFile(string filePath, out long fileSize)
    {
        fileSize = 0;
        using var file = File.OpenRead(filePath);
        fileSize = file.Length;
        return GenerateCRC(file);
    }

    // No leading zeros in a byte: stored check codes have this form.
    internal static string ShortHex(byte[] digest, bool isLower) => string.Concat(digest.Select(part => part.ToString(isLower ? "x" : "X")));
}
