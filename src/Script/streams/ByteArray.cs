using System.IO;
using System.IO.Compression;

namespace as3.flash.utils;

/// <summary>A growing byte buffer with a position; big-endian by default.</summary>
public partial class ByteArray : IDataInput, IDataOutput, IDisposable
{
    private MemoryStream _stream = null!;
    private bool _isClosed = true;
    private int _position;
    private bool _isBigEndian = true;

    public ByteArray() => EnsureStream();

    /// <summary>A copy of all bytes, with the position at their end.</summary>
    public ByteArray(byte[] bytes, string byteOrder) : this(bytes, 0, bytes.Length, byteOrder) => _position = bytes.Length;

    /// <summary>A copy of some bytes, with the position at their start.</summary>
    public ByteArray(byte[] bytes, int offset, int Length, string byteOrder) : this()
    {
        _stream.Write(bytes, offset, Length);
        setEndian(byteOrder);
    }

    public int position
    {
        get => _position;
        set => _position = value;
    }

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
        get => _isClosed ? 0 : (int)_stream.Length;
        set
        {
            EnsureStream();
            _stream.SetLength(value);
            _position = System.Math.Min(_position, value);
        }
    }

    public uint bytesAvailable => (uint)System.Math.Max(length - _position, 0);

    public byte this[int index]
    {
        get
        {
            EnsureStream();
            return (uint)index < _stream.Length ? Held(index, 1)[0] : throw new IndexOutOfRangeException();
        }
        set
        {
            Store(index, [value]);
        }
    }

    public string getEndian() => _isBigEndian ? Endian.BIG_ENDIAN : Endian.LITTLE_ENDIAN;

    public void setEndian(string? byteOrder) => _isBigEndian = byteOrder == Endian.BIG_ENDIAN;

    public uint getBytesAvailable() => bytesAvailable;

    public uint getObjectEncoding() => throw new NotImplementedException();

    public void setObjectEncoding(uint encoding) => throw new NotImplementedException();

    public byte[] ToArray() => _isClosed ? [] : _stream.ToArray();

    public override string ToString() => BitConverter.ToString(ToArray());

    /// <summary>Releases the buffer; the next write creates a new one.</summary>
    public void clear()
    {
        if (!_isClosed)
            _stream.Dispose();
        DetachMemoryStream();
    }

    public void reset()
    {
        EnsureStream();
        _stream.SetLength(0);
        _position = 0;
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
        _isClosed = false;
        _position = (int)stream.Position;
    }

    public void DetachMemoryStream() => (_isClosed, _position) = (true, 0);

    /// <summary>Writes at the underlying stream's position, not at this one's.</summary>
    public void WriteInto(byte[] bytes)
    {
        EnsureStream();
        _stream.Write(bytes);
        _position = (int)_stream.Position;
    }

    public void Dispose()
    {
        clear();
        GC.SuppressFinalize(this);
    }

    /// <summary>Writes bytes at an offset without moving the position.</summary>
    internal void Store(int offset, ReadOnlySpan<byte> bytes)
    {
        EnsureStream();
        if (offset > _stream.Length)
            _stream.SetLength(offset);
        var place = _stream.Position;
        _stream.Position = offset;
        _stream.Write(bytes);
        _stream.Position = place;
    }

    internal ReadOnlySpan<byte> Range(uint offset, uint length)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(offset, (uint)this.length, "");
        var rest = (uint)this.length - offset;
        return _isClosed ? [] : Held((int)offset, (int)(length == 0 || length > rest ? rest : length));
    }

    // A caller's stream may not expose its buffer; then the bytes are copied.
    private ReadOnlySpan<byte> Held(int offset, int count)
    {
        if (_stream.TryGetBuffer(out var held))
            return held.AsSpan(offset, count);
        var (copy, place) = (new byte[count], _stream.Position);
        _stream.Position = offset;
        _stream.ReadExactly(copy);
        _stream.Position = place;
        return copy;
    }

    private void EnsureStream()
    {
        if (!_isClosed)
            return;
        _stream = new();
        _isClosed = false;
    }

    // Keeps the stream, which may be a caller's.
    private void Replace(MemoryStream contents)
    {
        EnsureStream();
        _stream.SetLength(contents.Length);
        _stream.Position = 0;
        contents.WriteTo(_stream);
        _stream.Position = _position = 0;
    }
}
