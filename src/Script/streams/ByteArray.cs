using System.IO;
using System.IO.Compression;

namespace as3.flash.utils;

/// <summary>A growing byte buffer with a position; big-endian by default.</summary>
public partial class ByteArray : IDataInput, IDataOutput, IDisposable
{
    private MemoryStream? _stream = new();
    private bool _isBigEndian = true;

    public ByteArray()
    {
    }

    /// <summary>A copy of all bytes, with the position at their end.</summary>
    public ByteArray(byte[] bytes, string byteOrder) : this(bytes, 0, bytes.Length, byteOrder) => position = bytes.Length;

    /// <summary>A copy of some bytes, with the position at their start.</summary>
    public ByteArray(byte[] bytes, int offset, int Length, string byteOrder) : this()
    {
        Open.Write(bytes, offset, Length);
        setEndian(byteOrder);
    }

    public int position { get; set; }

    public string endian
    {
        get => getEndian();
        set => setEndian(value);
    }

    public int Length
    {
        get => length;
        set => length = value;
    }

    public int length
    {
        get => (int)(_stream?.Length ?? 0);
        set
        {
            Open.SetLength(value);
            position = System.Math.Min(position, value);
        }
    }

    public uint bytesAvailable => (uint)System.Math.Max(length - position, 0);

    public byte this[int index]
    {
        get => (uint)index < Open.Length ? Held(index, 1)[0] : throw new IndexOutOfRangeException();
        set => Store(index, [value]);
    }

    public string getEndian() => _isBigEndian ? Endian.BIG_ENDIAN : Endian.LITTLE_ENDIAN;

    public void setEndian(string? byteOrder) => _isBigEndian = byteOrder == Endian.BIG_ENDIAN;

    public uint getBytesAvailable() => bytesAvailable;

    public uint getObjectEncoding() => throw new NotImplementedException();

    public void setObjectEncoding(uint encoding) => throw new NotImplementedException();

    public byte[] ToArray() => _stream?.ToArray() ?? [];

    public override string ToString() => BitConverter.ToString(ToArray());

    /// <summary>Releases the buffer; the next write creates a new one.</summary>
    public void clear()
    {
        _stream?.Dispose();
        DetachMemoryStream();
    }

    public void reset()
    {
        Open.SetLength(0);
        position = 0;
    }

    public void compress(string algorithm = "zlib")
    {
        var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, CompressionLevel.Optimal, leaveOpen: true))
            zlib.Write(ToArray());
        Replace(packed);
    }

    public void uncompress(string algorithm = "zlib")
    {
        var plain = new MemoryStream();
        using (var zlib = new ZLibStream(new MemoryStream(ToArray()), CompressionMode.Decompress))
            zlib.CopyTo(plain);
        Replace(plain);
    }

    /// <summary>Uses the caller's stream as the buffer from now on.</summary>
    public void AttachMemoryStream(MemoryStream stream, bool isClearOld)
    {
        if (isClearOld)
            clear();
        _stream = stream;
        position = (int)stream.Position;
    }

    public void DetachMemoryStream() => (_stream, position) = (null, 0);

    /// <summary>Writes at the underlying stream's position, not at this one's.</summary>
    public void WriteInto(byte[] bytes)
    {
        Open.Write(bytes);
        position = (int)Open.Position;
    }

    public void Dispose()
    {
        clear();
        GC.SuppressFinalize(this);
    }

    /// <summary>Writes bytes at an offset without moving the position.</summary>
    internal void Store(int offset, ReadOnlySpan<byte> bytes)
    {
        var stream = Open;
        if (offset > stream.Length)
            stream.SetLength(offset);
        var place = stream.Position;
        stream.Position = offset;
        stream.Write(bytes);
        stream.Position = place;
    }

    internal ReadOnlySpan<byte> Range(uint offset, uint length)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(offset, (uint)this.length, "");
        var rest = (uint)this.length - offset;
        return _stream is null ? [] : Held((int)offset, (int)(length == 0 || length > rest ? rest : length));
    }

    // Cleared or detached, it gets a new stream.
    private MemoryStream Open => _stream ??= new();

    // A caller's stream may not expose its buffer; then the bytes are copied.
    private ReadOnlySpan<byte> Held(int offset, int count)
    {
        var stream = Open;
        if (stream.TryGetBuffer(out var held))
            return held.AsSpan(offset, count);
        var (copy, place) = (new byte[count], stream.Position);
        stream.Position = offset;
        stream.ReadExactly(copy);
        stream.Position = place;
        return copy;
    }

    // Keeps the stream, which may be a caller's.
    private void Replace(MemoryStream contents)
    {
        var stream = Open;
        stream.SetLength(contents.Length);
        stream.Position = 0;
        contents.WriteTo(stream);
        stream.Position = position = 0;
    }
}
