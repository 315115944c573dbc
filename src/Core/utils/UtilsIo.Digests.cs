using System.Buffers;
using System.Buffers.Binary;
using System.Security.Cryptography;
using QV.Core.Logs;

namespace QV.Core.Utils;

public static partial class UtilsIo
{
    private const int Chunk = 1 << 17;
    private const int FingerprintEnd = 100;

    /// <summary>The MD5 text of a file, in lower case.</summary>
    public static string? GenerateMd5OfFile(string? iFilePath, out long oFileSize)
    {
        oFileSize = 0;
        if (!File.Exists(iFilePath))
        {
            Logger.Error($"UtilsIo::GenerateMd5OfFile():File not exist!(Path:{iFilePath})");
            return null;
        }
        using var file = OpenToRead(iFilePath);
        oFileSize = file.Length;
        var digest = Md5(file, out var read);
        if (read == oFileSize)
            return ShortHex(digest).ToLowerInvariant();
        Logger.Error($"UtilsIo::GenerateMd5OfFile():Failed!(Path:{iFilePath} Len:{oFileSize}/Read:{read})");
        return null;
    }

    /// <summary>The XOR fingerprint of bytes; never 0.</summary>
    public static uint GenerateCRC(byte[] iInput) => GenerateCRC(new MemoryStream(iInput, false));

    public static uint GenerateCRC(Stream iStream)
    {
        var start = iStream.Position;
        var length = iStream.Length - start;
        Span<byte> bytes = stackalloc byte[2 * FingerprintEnd];
        if (length < bytes.Length)
        {
            bytes = bytes[..(int)length];
            iStream.ReadExactly(bytes);
        }
        else
        {
            // For a long file only both ends are read.
            iStream.ReadExactly(bytes[..FingerprintEnd]);
            iStream.Position = start + length - FingerprintEnd;
            iStream.ReadExactly(bytes[FingerprintEnd..]);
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

    public static uint GenerateCRCByFile(string iFilePath, out long oFileSize)
    {
        oFileSize = 0;
        using var file = OpenToRead(iFilePath);
        oFileSize = file.Length;
        return GenerateCRC(file);
    }

    internal static byte[] Md5(Stream stream, out long read)
    {
        using var digest = IncrementalHash.CreateHash(HashAlgorithmName.MD5);
        var buffer = ArrayPool<byte>.Shared.Rent(Chunk);
        read = 0;
        for (int count; (count = stream.Read(buffer, 0, Chunk)) > 0; read += count)
            digest.AppendData(buffer, 0, count);
        ArrayPool<byte>.Shared.Return(buffer);
        return digest.GetHashAndReset();
    }

    // Stored check codes are written like this: no leading zero in a byte.
    internal static string ShortHex(byte[] digest) => string.Concat(digest.Select(part => part.ToString("X")));

    internal static FileStream OpenToRead(string path) => new(path, FileMode.Open, FileAccess.Read, FileShare.Read, 1);
}
