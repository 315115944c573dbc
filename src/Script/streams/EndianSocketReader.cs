namespace as3.flash.net;

/// <summary>Reads values from a byte array and advances the position; subclasses define the byte order.</summary>
public class EndianSocketReader
{
    public virtual int readShort(byte[] buffer, ref int position) => throw new Exception("Error! virtual readShort");
    public virtual uint readUnsignedShort(byte[] buffer, ref int position) => throw new Exception("Error! virtual readUnsignedShort");
    public virtual int readInt(byte[] buffer, ref int position) => throw new Exception("Error! virtual readInt");
    public virtual uint readUnsignedInt(byte[] buffer, ref int position) => throw new Exception("Error! virtual readUnsignedInt");
    public virtual float readFloat(byte[] buffer, ref int position) => throw new Exception("Error! virtual readFloat");
    public virtual double readDouble(byte[] buffer, ref int position) => throw new Exception("Error! virtual readDouble");

    public virtual object? readObject(byte[] buffer, ref int position) =>
        throw new Exception("以 AMF 序列化格式编码的套接字读取一个对象 readObject TODO");

    public bool readBoolean(byte[] buffer, ref int position) => buffer[position++] != 0;

    public int readByte(byte[] buffer, ref int position) => buffer[position++];

    public uint readUnsignedByte(byte[] buffer, ref int position) => buffer[position++];

    public void readBytes(byte[] buffer, ref int position, utils.ByteArray bytes, int offset, int length) =>
        bytes.Store(offset, Take(buffer, ref position, length));

    public string readUTF(byte[] buffer, ref int position) => readUTFBytes(buffer, ref position, (int)readUnsignedShort(buffer, ref position));

    public string readUTFBytes(byte[] buffer, ref int position, int length) => Encoding.UTF8.GetString(Take(buffer, ref position, length));

    public string readMultiByte(byte[] buffer, ref int position, int length, string charSet) =>
        TextEncodings.Of(charSet).GetString(Take(buffer, ref position, length));

    protected static ReadOnlySpan<byte> Take(byte[] buffer, ref int position, int length)
    {
        if (length < 0 || position + length > buffer.Length)
            throw new IndexOutOfRangeException($"{position}+{length}>{buffer.Length}");
        position += length;
        return buffer.AsSpan(position - length, length);
    }
}
