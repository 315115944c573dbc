using System.IO;
using as3.flash.events;
using as3.flash.utils;

namespace as3.flash.filesystem;

/// <summary>An open file; its numbers are little-endian.</summary>
public class FileStream : EventDispatcher, IDataInput, IDataOutput
{
    private System.IO.FileStream _stream = null!;
    private BinaryReader _reader = null!;
    private BinaryWriter _writer = null!;

    /// <summary>The length of the file when it was opened.</summary>
    public double Length;

    /// <summary>The number of bytes that have been read.</summary>
    public double position;
    public double readAhead { get; set; }

    public uint bytesAvailable => (uint)(Length - position);

    public string endian
    {
        get => getEndian();
        set => setEndian(value);
    }

    public uint objectEncoding
    {
        get => getObjectEncoding();
        set => setObjectEncoding(value);
    }

    public void open(File file, string fileMode)
    {
        position = 0;
        try
        {
            var missing = !System.IO.File.Exists(file.url);
            if (missing && fileMode is FileMode.WRITE or FileMode.APPEND or FileMode.UPDATE)
                File.inner_recursiveCreateFolders(file.parent);
            openAsync(file, missing && fileMode == FileMode.WRITE ? FileMode.APPEND : fileMode);
        }
        catch (Exception failure)
        {
            throw new Exception($"文件流打开失败：{file.url}\n{failure.Message}", failure);
        }
    }

    public void openAsync(File file, string fileMode)
    {
        _stream?.Dispose();
        _stream = fileMode switch
        {
            FileMode.APPEND => new(file.url, System.IO.FileMode.Append, FileAccess.Write),
            FileMode.WRITE or FileMode.UPDATE => new(file.url, System.IO.FileMode.Create, FileAccess.ReadWrite),
            FileMode.READ => new(file.url, System.IO.FileMode.Open, FileAccess.Read, FileShare.ReadWrite),
            _ => new(file.url, System.IO.FileMode.Open, FileAccess.ReadWrite),
        };
        _reader = _stream.CanRead ? new(_stream) : null!;
        _writer = _stream.CanWrite ? new(_stream) : null!;
        Length = _stream.Length;
    }

    public void close() => _stream.Dispose();

    public void truncate() => LMVCRLogDebugger.CLog("TODO FileStream::truncate");

    public uint getBytesAvailable() => bytesAvailable;
    public string getEndian() => throw new NotImplementedException();
    public void setEndian(string byteOrder) => throw new NotImplementedException();
    public uint getObjectEncoding() => throw new NotImplementedException();
    public void setObjectEncoding(uint encoding) => throw new NotImplementedException();

    public bool readBoolean() => Count(1, _reader.ReadBoolean());
    public int readByte() => Count(1, _reader.ReadSByte());
    public uint readUnsignedByte() => Count(1, _reader.ReadByte());
    public int readShort() => Count(2, _reader.ReadInt16());
    public uint readUnsignedShort() => Count(2, _reader.ReadUInt16());
    public int readInt() => Count(4, _reader.ReadInt32());
    public uint readUnsignedInt() => Count(4, _reader.ReadUInt32());
    public float readFloat() => Count(4, _reader.ReadSingle());
    public double readDouble() => Count(8, _reader.ReadDouble());
    public string readUTF() => Encoding.UTF8.GetString(Take(readUnsignedShort()));
    public string readMultiByte(uint length, string charSet) => TextEncodings.Of(charSet).GetString(Take(length));
    public object? readObject() => null;

    /// <summary>Reads bytes into a byte array and rewinds it; 0 means all remaining bytes.</summary>
    public void readBytes(ByteArray bytes, uint offset = 0, uint length = 0)
    {
        var taken = Take(length == 0 ? (uint)(_stream.Length - _stream.Position) : length);
        bytes.Store((int)offset, taken);
        bytes.position = 0;
    }

    /// <summary>Text from the start of the file, without its byte order mark.</summary>
    public string readUTFBytes(uint length)
    {
        _stream.Position = 0;
        var bytes = _reader.ReadBytes((int)length);
        position = length;
        return Encoding.UTF8.GetString(bytes.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? bytes[3..] : bytes);
    }

    public void writeBoolean(bool value) => _writer.Write(value);
    public void writeByte(int value) => _writer.Write(unchecked((byte)value));
    public void writeShort(int value) => _writer.Write(unchecked((short)value));
    public void writeInt(int value) => _writer.Write(value);
    public void writeUnsignedInt(uint value) => _writer.Write(value);
    public void writeFloat(float value) => _writer.Write(value);
    public void writeDouble(double value) => _writer.Write(value);

    public void writeUTF(string value)
    {
        var bytes = Encoding.UTF8.GetBytes(value);
        _writer.Write(checked((ushort)bytes.Length));
        _writer.Write(bytes);
    }

    public void writeUTFBytes(string value) => _writer.Write(Encoding.UTF8.GetBytes(value));

    public void writeBytes(ByteArray bytes, uint offset = 0, uint length = 0) => _writer.Write(bytes.Range(offset, length));

    public void writeMemoryStream(MemoryStream stream, uint offset = 0, uint length = 0) =>
        _writer.Write(stream.ToArray(), (int)offset, (int)(length == 0 ? stream.Length - offset : length));

    public void writeMultiByte(string value, string charset) => throw new Exception("TODO FileStream::writeMultiByte");

    public void writeObject(object? coder) => LMVCRLogDebugger.CLog("以amf格式将对象写入文件中");

    private T Count<T>(int bytes, T value)
    {
        position += bytes;
        return value;
    }

    private byte[] Take(uint length)
    {
        var bytes = new byte[length];
        _stream.ReadExactly(bytes);
        position += length;
        return bytes;
    }
}
