using System.Buffers.Binary;
using System.IO;

namespace as3.flash.utils;

/// <summary>Reads big-endian numbers; bytes past the end count as 0.</summary>
public class BigEndianBinaryReader : BinaryReader
{
    public BigEndianBinaryReader(Stream stream) : base(stream)
    {
    }

    public BigEndianBinaryReader(Stream input, Encoding encoding) : base(input, encoding)
    {
    }

    public int ReadInt32BE() => BinaryPrimitives.ReadInt32BigEndian(Take(stackalloc byte[4]));
    public uint ReadUInt32BE() => BinaryPrimitives.ReadUInt32BigEndian(Take(stackalloc byte[4]));
    public short ReadInt16BE() => BinaryPrimitives.ReadInt16BigEndian(Take(stackalloc byte[2]));
    public ushort ReadUInt16BE() => BinaryPrimitives.ReadUInt16BigEndian(Take(stackalloc byte[2]));
    public double ReadDoubleBE() => BinaryPrimitives.ReadDoubleBigEndian(Take(stackalloc byte[8]));
    internal float ReadSingleBE() => BinaryPrimitives.ReadSingleBigEndian(Take(stackalloc byte[4]));

    private Span<byte> Take(Span<byte> bytes)
    {
        bytes.Clear();
        BaseStream.ReadAtLeast(bytes, bytes.Length, throwOnEndOfStream: false);
        return bytes;
    }
}
