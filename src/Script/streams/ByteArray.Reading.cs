namespace as3.flash.utils;

/// <summary>Reads at the position.</summary>
public partial class ByteArray
{
    private delegate T Read<T>(byte[] buffer, ref int position);

    public bool readBoolean() => Next(1, endianReader.readBoolean);

    /// <summary>The byte from 0 to 255; it has no sign.</summary>
    public int readByte() => Next(1, endianReader.readByte);

    public uint readUnsignedByte() => Next(1, endianReader.readUnsignedByte);
    public int readShort() => Next(2, endianReader.readShort);
    public uint readUnsignedShort() => Next(2, endianReader.readUnsignedShort);
    public int readInt() => Next(4, endianReader.readInt);
    public uint readUnsignedInt() => Next(4, endianReader.readUnsignedInt);
    public float readFloat() => Next(4, endianReader.readFloat);
    public double readDouble() => Next(8, endianReader.readDouble);

    public string readUTF()
    {
        var start = _pos;
        var count = (int)readUnsignedShort();
        if (_pos + count <= length)
            return readUTFBytes((uint)count);
        _pos = start;
        throw new EOFException("EOF");
    }

    public string readUTFBytes(uint len)
    {
        if (isclosed)
            throw new EOFException("closed");
        if (_pos + (long)len > length)
            throw new EOFException($"{_pos}+{len}>{length}");
        return Next((int)len, (byte[] buffer, ref int position) => endianReader.readUTFBytes(buffer, ref position, (int)len));
    }

    public string readMultiByte(uint length, string charSet) => Next(
        (int)length, (byte[] buffer, ref int position) => endianReader.readMultiByte(buffer, ref position, (int)length, charSet));

    /// <summary>Copies bytes into another stream, whose position stays; 0 means all that are left.</summary>
    public void readBytes(ByteArray byteArray, uint offset = 0, uint length = 0)
    {
        Check(length);
        var count = length == 0 ? (int)bytesAvailable : (int)length;
        var source = ms.GetBuffer().AsSpan(_pos, count).ToArray();
        source.CopyTo(byteArray.Room((int)offset, count));
        _pos += count;
    }

    public object? readObject() => null;

    private T Next<T>(int count, Read<T> read)
    {
        Check((uint)count);
        return read(ms.GetBuffer(), ref _pos);
    }

    private void Check(uint count)
    {
        if (isclosed || _pos + (long)count > length)
            throw new EOFException("EOF");
    }
}
