using System.Buffers.Binary;

namespace as3.flash.net;

/// <summary>Reads big-endian values.</summary>
public class BESocketReader : EndianSocketReader
{
    public override int readShort(byte[] buffer, ref int position) => BinaryPrimitives.ReadInt16BigEndian(Take(buffer, ref position, 2));
    public override uint readUnsignedShort(byte[] buffer, ref int position) => BinaryPrimitives.ReadUInt16BigEndian(Take(buffer, ref position, 2));
    public override int readInt(byte[] buffer, ref int position) => BinaryPrimitives.ReadInt32BigEndian(Take(buffer, ref position, 4));
    public override uint readUnsignedInt(byte[] buffer, ref int position) => BinaryPrimitives.ReadUInt32BigEndian(Take(buffer, ref position, 4));
    public override float readFloat(byte[] buffer, ref int position) => BinaryPrimitives.ReadSingleBigEndian(Take(buffer, ref position, 4));
    public override double readDouble(byte[] buffer, ref int position) => BinaryPrimitives.ReadDoubleBigEndian(Take(buffer, ref position, 8));
}
