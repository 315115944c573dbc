using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

/// <summary>The hashes and checksums of requests, downloads and data files.</summary>
public static class HashTool
{
    private const int Whole = 200;

    /// <summary>MD5 as 32 upper-case hexadecimal digits.</summary>
    public static string CreateMD5(string input) => CreateMD5(Encoding.UTF8.GetBytes(input));

    public static string CreateMD5(byte[]? inputBytes) => inputBytes is null ? "" : Convert.ToHexString(MD5.HashData(inputBytes));

    public static string CreateMD5(byte[] inputBytes, int offset, int length) => Convert.ToHexString(MD5.HashData(inputBytes.AsSpan(offset, length)));

    public static string CreateMD5ByFilePath(string filePath)
    {
        using var stream = File.OpenRead(filePath);
        return Convert.ToHexString(MD5.HashData(stream));
    }

    /// <summary>A cheap checksum of the first and last hundred bytes; never 0.</summary>
    public static uint CreateTarnCRC(byte[] input) => CreateTarnCRC(new MemoryStream(input, writable: false));

    public static uint CreateTarnCRC(Stream stream)
    {
        Span<byte> bytes = stackalloc byte[Whole];
        if (stream.Length < Whole)
            bytes = bytes[..stream.ReadAtLeast(bytes, (int)(stream.Length - stream.Position), throwOnEndOfStream: false)];
        else
        {
            stream.ReadExactly(bytes[..100]);
            stream.Seek(stream.Length - 100, SeekOrigin.Begin);
            stream.ReadExactly(bytes[100..]);
        }
        var sum = 0u;
        for (; bytes.Length >= 4; bytes = bytes[4..])
            sum ^= BinaryPrimitives.ReadUInt32LittleEndian(bytes);
        if (bytes.Length >= 2)
        {
            sum ^= BinaryPrimitives.ReadUInt16LittleEndian(bytes);
            bytes = bytes[2..];
        }
        if (bytes.Length > 0)
            sum ^= bytes[0];
        return Math.Max(1, sum ^ 1);
    }

    public static uint CreateTarnCRCByFilePath(string filePath)
    {
        using var stream = File.OpenRead(filePath);
        return CreateTarnCRC(stream);
    }
}
