using System.Numerics;

namespace as3.flash.utils;

/// <summary>Writes at the position; fills a gap before it with zeros.</summary>
public partial class ByteArray
{
    public void writeBoolean(bool value) => writeByte(value ? 1 : 0);

    public void writeByte(int value) => Put([unchecked((byte)value)]);

    public void writeShort(int value) => PutNumber(unchecked((short)value));
    public void writeInt(int value) => PutNumber(value);
    public void writeUnsignedInt(uint value) => PutNumber(value);
    public void writeFloat(float value) => PutNumber(BitConverter.SingleToInt32Bits(value));
    public void writeDouble(double value) => PutNumber(BitConverter.DoubleToInt64Bits(value));

    public void SetInt(int index, int value)
    {
        position = index;
        writeInt(value);
    }

    public void SetDouble(int index, double value)
    {
        position = index;
        writeDouble(value);
    }

    /// <summary>Writes the text after a 16-bit length.</summary>
    public void writeUTF(string value)
    {
        var bytes = Encoding.UTF8.GetBytes(value);
        if (bytes.Length > ushort.MaxValue)
            throw new Exception("字符串长度溢出");
        writeShort(bytes.Length);
        Put(bytes);
    }

    /// <summary>Writes the text after a 32-bit length.</summary>
    public void writeUTFInt(string value)
    {
        var bytes = Encoding.UTF8.GetBytes(value);
        writeInt(bytes.Length);
        Put(bytes);
    }

    public void writeUTFBytes(string value) => Put(Encoding.UTF8.GetBytes(value));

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
        if (target._stream is not null)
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

    private void PutNumber<T>(T number) where T : IBinaryInteger<T>
    {
        Span<byte> bytes = stackalloc byte[number.GetByteCount()];
        if (_isBigEndian)
            number.WriteBigEndian(bytes);
        else
            number.WriteLittleEndian(bytes);
        Put(bytes);
    }

    private void Put(ReadOnlySpan<byte> bytes)
    {
        var stream = Open;
        if (position > stream.Length)
            stream.SetLength(position);
        stream.Position = position;
        stream.Write(bytes);
        position = (int)stream.Position;
    }
}
