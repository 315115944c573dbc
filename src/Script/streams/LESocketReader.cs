using System.Buffers.Binary;

namespace as3.flash.net;

/// <summary>Reads little-endian values.</summary>
public class LESocketReader : EndianSocketReader
{
    public override int readShort(byte[] buffer, ref int position) => BinaryPrimitives.ReadInt16LittleEndian(Take(buffer, ref position, 2));
    public override uint readUnsignedShort(byte[] buffer, ref int position) => BinaryPrimitives.ReadUInt16LittleEndian(Take(buffer, ref position, 2));
    public override int readInt(byte[] buffer, ref int position) => BinaryPrimitives.ReadInt32LittleEndian(Take(buffer, ref position, 4));
    public override uint readUnsignedInt(byte[] buffer, ref int position) => BinaryPrimitives.ReadUInt32LittleEndian(Take(buffer, ref position, 4));
    public override float readFloat(byte[] buffer, ref int position) => BinaryPrimitives.ReadSingleLittleEndian(Take(buffer, ref position, 4));
    public override double readDouble(byte[] buffer, ref int position) => BinaryPrimitives.ReadDoubleLittleEndian(Take(buffer, ref position, 8));
}
