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

    public void setEndian(string cnt)
    {
        if (cnt == _endian)
            return;
        _endian = cnt;
        _sendBuffer.setEndian(cnt);
        _endianReader = cnt switch
        {
            Endian.BIG_ENDIAN => new BESocketReader(),
            Endian.LITTLE_ENDIAN => new LESocketReader(),
            _ => _endianReader,
        };
    }

    public uint getObjectEncoding() => objectEncoding;
    public void setObjectEncoding(uint val) => objectEncoding = val;
    public uint getBytesAvailable() => bytesAvailable;

    public bool readBoolean() => Reader.readBoolean(_buffer, ref _readPtr);
    public int readByte() => Reader.readByte(_buffer, ref _readPtr);
    public uint readUnsignedByte() => Reader.readUnsignedByte(_buffer, ref _readPtr);
    public int readShort() => Reader.readShort(_buffer, ref _readPtr);
    public uint readUnsignedShort() => Reader.readUnsignedShort(_buffer, ref _readPtr);
    public int readInt() => Reader.readInt(_buffer, ref _readPtr);
    public uint readUnsignedInt() => Reader.readUnsignedInt(_buffer, ref _readPtr);
    public float readFloat() => Reader.readFloat(_buffer, ref _readPtr);
    public double readDouble() => Reader.readDouble(_buffer, ref _readPtr);
    public string readUTF() => Reader.readUTF(_buffer, ref _readPtr);
    public string readUTFBytes(uint length) => Reader.readUTFBytes(_buffer, ref _readPtr, (int)length);
    public string readMultiByte(uint length, string charSet) => Reader.readMultiByte(_buffer, ref _readPtr, (int)length, charSet);
    public object? readObject() => Reader.readObject(_buffer, ref _readPtr);

    /// <summary>Moves received bytes into a byte array; 0 means all available.</summary>
    public void readBytes(ByteArray bytes, uint offset = 0, uint length = 0)
    {
        if (length > bytesAvailable)
            throw new EOFException("Error! ByteArray::readBytes length > bytesAvailable");
        Reader.readBytes(_buffer, ref _readPtr, bytes, (int)offset, (int)(length == 0 ? bytesAvailable : length));
    }

    public void writeBoolean(bool v) => _sendBuffer.writeBoolean(v);
    public void writeByte(int v) => _sendBuffer.writeByte(v);
    public void writeShort(int v) => _sendBuffer.writeShort(v);
    public void writeInt(int v) => _sendBuffer.writeInt(v);
    public void writeUnsignedInt(uint v) => _sendBuffer.writeUnsignedInt(v);
    public void writeFloat(float v) => _sendBuffer.writeFloat(v);
    public void writeDouble(double v) => _sendBuffer.writeDouble(v);
    public void writeUTF(string v) => _sendBuffer.writeUTF(v);
    public void writeUTFWithUIntLength(string v) => _sendBuffer.writeUTFInt(v);
    public void writeUTFBytes(string v) => _sendBuffer.writeUTFBytes(v);
    public void writeMultiByte(string value, string charset) => _sendBuffer.writeMultiByte(value, charset);
    public void writeBytes(ByteArray bytes, uint offset = 0, uint length = 0) => _sendBuffer.writeBytes(bytes, offset, length);
    public void writeObject(object? coder) => loomMVC.dataStructs.lmf.LMFEncoder.getInstance().encodeToBa(coder, _sendBuffer);
}
