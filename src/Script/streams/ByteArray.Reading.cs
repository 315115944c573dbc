using System.Buffers.Binary;

namespace as3.flash.utils;

/// <summary>Reads at the position.</summary>
public partial class ByteArray
{
    public bool readBoolean() => Next(1)[0] != 0;

    /// <summary>Returns an unsigned byte.</summary>
    public int readByte() => Next(1)[0];

    public uint readUnsignedByte() => Next(1)[0];
    public int readShort() => unchecked((short)readUnsignedShort());
    public uint readUnsignedShort() => _isBigEndian ? BinaryPrimitives.ReadUInt16BigEndian(Next(2)) : BinaryPrimitives.ReadUInt16LittleEndian(Next(2));
    public int readInt() => unchecked((int)readUnsignedInt());
    public uint readUnsignedInt() => _isBigEndian ? BinaryPrimitives.ReadUInt32BigEndian(Next(4)) : BinaryPrimitives.ReadUInt32LittleEndian(Next(4));
    public float readFloat() => BitConverter.UInt32BitsToSingle(readUnsignedInt());
    public double readDouble() => _isBigEndian ? BinaryPrimitives.ReadDoubleBigEndian(Next(8)) : BinaryPrimitives.ReadDoubleLittleEndian(Next(8));

    public string readUTF()
    {
        var start = position;
        var count = (int)readUnsignedShort();
        if (position + count <= length)
            return readUTFBytes((uint)count);
        position = start;
        throw new EOFException("EOF");
    }

    public string readUTFBytes(uint count)
    {
        if (_stream is null)
            throw new EOFException("closed");
        if (position + (long)count > length)
            throw new EOFException($"{position}+{count}>{length}");
        return Encoding.UTF8.GetString(Next(count));
    }

    public string readMultiByte(uint length, string charSet) => TextEncodings.Of(charSet).GetString(Next(length));

    /// <summary>Reads bytes into another array without moving its position; 0 means all remaining bytes.</summary>
    public void readBytes(ByteArray byteArray, uint offset = 0, uint length = 0)
    {
        byteArray.Store((int)offset, Next(length == 0 ? bytesAvailable : length));
        // WriteInto goes on from there.
        (Open.Position, byteArray.Open.Position) = (position, byteArray.position);
    }

    public object? readObject() => null;

    private ReadOnlySpan<byte> Next(uint count)
    {
        if (_stream is null || position + (long)count > length)
            throw new EOFException("EOF");
        var bytes = Held(position, (int)count);
        position += (int)count;
        return bytes;
    }
}
