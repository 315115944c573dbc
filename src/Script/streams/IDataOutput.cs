namespace as3.flash.utils;

/// <summary>A destination for typed values.</summary>
public interface IDataOutput
{
    string getEndian();
    void setEndian(string cnt);
    uint getObjectEncoding();
    void setObjectEncoding(uint val);
    void writeBoolean(bool v);
    void writeByte(int v);
    void writeBytes(ByteArray bytes, uint offset = 0, uint length = 0);
    void writeShort(int v);
    void writeInt(int v);
    void writeUnsignedInt(uint v);
    void writeDouble(double v);
    void writeFloat(float v);
    void writeUTF(string v);
    void writeUTFBytes(string v);
    void writeMultiByte(string value, string charset);
    void writeObject(object? coder);
}
