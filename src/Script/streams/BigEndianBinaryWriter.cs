using System.Buffers.Binary;
using System.IO;

namespace as3.flash.utils;

/// <summary>A writer that can also write big-endian numbers.</summary>
public class BigEndianBinaryWriter : BinaryWriter
{
    public BigEndianBinaryWriter()
    {
    }

    public BigEndianBinaryWriter(Stream stream) : base(stream)
    {
    }

    public BigEndianBinaryWriter(Stream stream, Encoding encoding) : base(stream, encoding)
    {
    }

    public void WriteInt32BE(int value) => Write(BinaryPrimitives.ReverseEndianness(value));
    public void WriteUInt32BE(uint value) => Write(BinaryPrimitives.ReverseEndianness(value));
    public void WriteInt16BE(short value) => Write(BinaryPrimitives.ReverseEndianness(value));
    public void WriteDoubleBE(double value) => Write(BinaryPrimitives.ReverseEndianness(BitConverter.DoubleToInt64Bits(value)));
    public void WriteSingleBE(float value) => Write(BinaryPrimitives.ReverseEndianness(BitConverter.SingleToInt32Bits(value)));
}
