using as3.flash.utils;

namespace as3.flash.net;

/// <summary>Reads typed values from the received data, and writes them to the send buffer.</summary>
public partial class Socket
{
    private EndianSocketReader Reader => _endianReader ??= _endian == Endian.BIG_ENDIAN ? new BESocketReader() : new LESocketReader();

    public string endian
    {
        get => _endian;
        set => setEndian(value);
    }

    public string getEndian() => _endian;

    public void setEndian(string byteOrder)
    {
        if (byteOrder == _endian)
            return;
        _endian = byteOrder;
        _sendBuffer.setEndian(byteOrder);
        _endianReader = byteOrder switch
        {
            Endian.BIG_ENDIAN => new BESocketReader(),
            Endian.LITTLE_ENDIAN => new LESocketReader(),
            _ => _endianReader,
        };
    }

    public uint getObjectEncoding() => objectEncoding;
    public void setObjectEncoding(uint encoding) => objectEncoding = encoding;
    public uint getBytesAvailable() => bytesAvailable;

    public bool readBoolean() => Reader.readBoolean(_buffer, ref _readPosition);
    public int readByte() => Reader.readByte(_buffer, ref _readPosition);
    public uint readUnsignedByte() => Reader.readUnsignedByte(_buffer, ref _readPosition);
    public int readShort() => Reader.readShort(_buffer, ref _readPosition);
    public uint readUnsignedShort() => Reader.readUnsignedShort(_buffer, ref _readPosition);
    public int readInt() => Reader.readInt(_buffer, ref _readPosition);
    public uint readUnsignedInt() => Reader.readUnsignedInt(_buffer, ref _readPosition);
    public float readFloat() => Reader.readFloat(_buffer, ref _readPosition);
    public double readDouble() => Reader.readDouble(_buffer, ref _readPosition);
    public string readUTF() => Reader.readUTF(_buffer, ref _readPosition);
    public string readUTFBytes(uint length) => Reader.readUTFBytes(_buffer, ref _readPosition, (int)length);
    public string readMultiByte(uint length, string charSet) => Reader.readMultiByte(_buffer, ref _readPosition, (int)length, charSet);
    public object? readObject() => Reader.readObject(_buffer, ref _readPosition);

    /// <summary>Moves received bytes into a byte array; 0 means all available.</summary>
    public void readBytes(ByteArray bytes, uint offset = 0, uint length = 0)
    {
        if (length > bytesAvailable)
            throw new EOFException("Error! ByteArray::readBytes length > bytesAvailable");
        Reader.readBytes(_buffer, ref _readPosition, bytes, (int)offset, (int)(length == 0 ? bytesAvailable : length));
    }

    public void writeBoolean(bool value) => _sendBuffer.writeBoolean(value);
    public void writeByte(int value) => _sendBuffer.writeByte(value);
    public void writeShort(int value) => _sendBuffer.writeShort(value);
    public void writeInt(int value) => _sendBuffer.writeInt(value);
    public void writeUnsignedInt(uint value) => _sendBuffer.writeUnsignedInt(value);
    public void writeFloat(float value) => _sendBuffer.writeFloat(value);
    public void writeDouble(double value) => _sendBuffer.writeDouble(value);
    public void writeUTF(string value) => _sendBuffer.writeUTF(value);
    public void writeUTFWithUIntLength(string value) => _sendBuffer.writeUTFInt(value);
    public void writeUTFBytes(string value) => _sendBuffer.writeUTFBytes(value);
    public void writeMultiByte(string value, string charset) => _sendBuffer.writeMultiByte(value, charset);
    public void writeBytes(ByteArray bytes, uint offset = 0, uint length = 0) => _sendBuffer.writeBytes(bytes, offset, length);
    public void writeObject(object? coder) => loomMVC.dataStructs.lmf.LMFEncoder.getInstance().encodeToBa(coder, _sendBuffer);
}
