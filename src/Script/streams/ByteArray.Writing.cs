using System.Buffers.Binary;

namespace as3.flash.utils;

/// <summary>Writes at the position; fills a gap before it with zeros.</summary>
public partial class ByteArray
{
    public void writeBoolean(bool v) => writeByte(v ? 1 : 0);

    public void writeByte(int v) => Put([unchecked((byte)v)]);

    public void writeShort(int v)
    {
        Span<byte> bytes = stackalloc byte[2];
        if (_isBigEndian)
            BinaryPrimitives.WriteInt16BigEndian(bytes, unchecked((short)v));
        else
            BinaryPrimitives.WriteInt16LittleEndian(bytes, unchecked((short)v));
        Put(bytes);
    }

    public void writeInt(int v) => writeUnsignedInt(unchecked((uint)v));

    public void writeUnsignedInt(uint v)
    {
        Span<byte> bytes = stackalloc byte[4];
        if (_isBigEndian)
            BinaryPrimitives.WriteUInt32BigEndian(bytes, v);
        else
            BinaryPrimitives.WriteUInt32LittleEndian(bytes, v);
        Put(bytes);
    }

    public void writeFloat(float v) => writeUnsignedInt(BitConverter.SingleToUInt32Bits(v));

    public void writeDouble(double v)
    {
        Span<byte> bytes = stackalloc byte[8];
        if (_isBigEndian)
            BinaryPrimitives.WriteDoubleBigEndian(bytes, v);
        else
            BinaryPrimitives.WriteDoubleLittleEndian(bytes, v);
        Put(bytes);
    }

    /// <summary>Writes the text after a 16-bit length.</summary>
    public void writeUTF(string v)
    {
        var bytes = Encoding.UTF8.GetBytes(v);
        if (bytes.Length > ushort.MaxValue)
            throw new Exception("字符串长度溢出");
        writeShort(bytes.Length);
        Put(bytes);
    }

    /// <summary>Writes the text after a 32-bit length.</summary>
    public void writeUTFInt(string v)
    {
        var bytes = Encoding.UTF8.GetBytes(v);
        writeInt(bytes.Length);
        Put(bytes);
    }

    public void writeUTFBytes(string v) => Put(Encoding.UTF8.GetBytes(v));

    /// <summary>Writes the text in the given encoding, or in UTF-8 if that is unknown.</summary>
    public void writeMultiByte(string value, string charset)
    {
        Encoding encoding;
        try
        {
            encoding = TextEncodings.Of(charset);
        }
        catch (ArgumentException)
        {
            encoding = Encoding.UTF8;
        }
        Put(encoding.GetBytes(value));
    }

    /// <summary>Writes bytes of another array; 0, or more than it has, means all from the offset on.</summary>
    public void writeBytes(ByteArray target, uint offset = 0, uint length = 0)
    {
        if (!target._isClosed)
            Put(target.Range(offset, length));
    }

    public void writeBytes(byte[] buffer, uint offset = 0, uint length = 0)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(offset, (uint)buffer.Length, "");
        var rest = (uint)buffer.Length - offset;
        Put(buffer.AsSpan((int)offset, (int)(length == 0 || length > rest ? rest : length)));
    }

    public void writeObject(object? coder)
    {
    }

    private void Put(ReadOnlySpan<byte> bytes)
    {
        createMs();
        if (_pos > _ms.Length)
            _ms.SetLength(_pos);
        _ms.Position = _pos;
        _ms.Write(bytes);
        _pos = (int)_ms.Position;
    }
}
