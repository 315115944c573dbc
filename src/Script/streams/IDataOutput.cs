namespace as3.flash.utils;

/// <summary>A destination for typed values.</summary>
public interface IDataOutput
{
    string getEndian();
    void setEndian(string byteOrder);
    uint getObjectEncoding();
    void setObjectEncoding(uint encoding);
    void writeBoolean(bool value);
    void writeByte(int value);
    void writeBytes(ByteArray bytes, uint offset = 0, uint length = 0);
    void writeShort(int value);
    void writeInt(int value);
    void writeUnsignedInt(uint value);
    void writeDouble(double value);
    void writeFloat(float value);
    void writeUTF(string value);
    void writeUTFBytes(string value);
    void writeMultiByte(string value, string charset);
    void writeObject(object? coder);
}
