using System.Buffers;
using System.Buffers.Binary;
using System.Security.Cryptography;
using QV.Core.Logs;

namespace QV.Core.Utils;

public static partial class UtilsIo
{
    private const int Chunk = 1 << 17;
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
        using var file = OpenToRead(filePath);
        fileSize = file.Length;
        var digest = Md5(file, out var read);
        if (read == fileSize)
            return ShortHex(digest).ToLowerInvariant();
        Logger.Error($"UtilsIo::GenerateMd5OfFile():Failed!(Path:{filePath} Len:{fileSize}/Read:{read})");
        return null;
    }

    /// <summary>An XOR checksum; never 0.</summary>
    public static uint GenerateCRC(byte[] input) => GenerateCRC(new MemoryStream(input, false));

    public static uint GenerateCRC(Stream stream)
    {
        var start = stream.Position;
        var length = stream.Length - start;
        Span<byte> bytes = stackalloc byte[2 * FingerprintEnd];
        if (length < bytes.Length)
        {
            bytes = bytes[..(int)length];
            stream.ReadExactly(bytes);
        }
        else
        {
            // Only the first and last bytes of a long file are read.
            stream.ReadExactly(bytes[..FingerprintEnd]);
            stream.Position = start + length - FingerprintEnd;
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
        using var file = OpenToRead(filePath);
        fileSize = file.Length;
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

    // No leading zeros in a byte: stored check codes have this form.
    internal static string ShortHex(byte[] digest) => string.Concat(digest.Select(part => part.ToString("X")));

    internal static FileStream OpenToRead(string path) => new(path, FileMode.Open, FileAccess.Read, FileShare.Read, 1);
}
