using System.Security.Cryptography;
using System.Text;
using QV.Core.Utils;

/// <summary>The hashes and checksums of requests, downloads and data files.</summary>
public static class HashTool
{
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
    public static uint CreateTarnCRC(byte[] input) => UtilsIo.GenerateCRC(input);

    public static uint CreateTarnCRC(Stream stream) => UtilsIo.GenerateCRC(stream);

    public static uint CreateTarnCRCByFilePath(string filePath) => UtilsIo.GenerateCRCByFile(filePath, out _);
}
