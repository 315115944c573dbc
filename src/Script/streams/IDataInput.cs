namespace as3.flash.utils;

/// <summary>A source of typed values.</summary>
public interface IDataInput
{
    string getEndian();
    void setEndian(string byteOrder);
    uint bytesAvailable { get; }
    uint getBytesAvailable();
    bool readBoolean();
    int readByte();
    void readBytes(ByteArray bytes, uint offset = 0, uint length = 0);
    uint readUnsignedByte();
    int readShort();
    uint readUnsignedShort();
    int readInt();
    uint readUnsignedInt();
    double readDouble();
    float readFloat();
    string readUTF();
    string readUTFBytes(uint length);
    string readMultiByte(uint length, string charSet);
    object? readObject();
}
