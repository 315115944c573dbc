using System.IO;
using System.IO.Compression;

namespace as3.flash.utils;

/// <summary>A growing byte buffer with a position; big-endian by default.</summary>
public partial class ByteArray : IDataInput, IDataOutput, IDisposable
{
    private MemoryStream _ms = null!;
    private bool _isClosed = true;
    private int _pos;
    private bool _isBigEndian = true;

    public ByteArray() => createMs();

    /// <summary>A copy of all bytes, with the position at their end.</summary>
    public ByteArray(byte[] bytes, string ed) : this(bytes, 0, bytes.Length, ed) => _pos = bytes.Length;

    /// <summary>A copy of some bytes, with the position at their start.</summary>
    public ByteArray(byte[] bytes, int offset, int Length, string ed) : this()
    {
        _ms.Write(bytes, offset, Length);
        setEndian(ed);
    }

    public int position
    {
        get => _pos;
        set => _pos = value;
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
        get => _isClosed ? 0 : (int)_ms.Length;
        set
        {
            createMs();
            _ms.SetLength(value);
            _pos = System.Math.Min(_pos, value);
        }
    }

    public uint bytesAvailable => (uint)System.Math.Max(length - _pos, 0);

    public byte this[int index]
    {
        get
        {
            createMs();
            return (uint)index < _ms.Length ? Held(index, 1)[0] : throw new IndexOutOfRangeException();
        }
        set
        {
            Store(index, [value]);
        }
    }

    public string getEndian() => _isBigEndian ? Endian.BIG_ENDIAN : Endian.LITTLE_ENDIAN;

    public void setEndian(string? cnt) => _isBigEndian = cnt == Endian.BIG_ENDIAN;

    public uint getBytesAvailable() => bytesAvailable;

    public uint getObjectEncoding() => throw new NotImplementedException();

    public void setObjectEncoding(uint val) => throw new NotImplementedException();

    public byte[] ToArray() => _isClosed ? [] : _ms.ToArray();

    public override string ToString() => BitConverter.ToString(ToArray());

    /// <summary>Releases the buffer; the next write creates a new one.</summary>
    public void clear()
    {
        if (!_isClosed)
            _ms.Dispose();
        DetachMemoryStream();
    }

    public void reset()
    {
        createMs();
        _ms.SetLength(0);
        _pos = 0;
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
        _ms = stream;
        _isClosed = false;
        _pos = (int)stream.Position;
    }

    public void DetachMemoryStream() => (_isClosed, _pos) = (true, 0);

    /// <summary>Writes at the underlying stream's position, not at this one's.</summary>
    public void WriteInto(byte[] bytes)
    {
        createMs();
        _ms.Write(bytes);
        _pos = (int)_ms.Position;
    }

    public void Dispose()
    {
        clear();
        GC.SuppressFinalize(this);
    }

    /// <summary>Writes bytes at an offset without moving the position.</summary>
    internal void Store(int offset, ReadOnlySpan<byte> bytes)
    {
        createMs();
        if (offset > _ms.Length)
            _ms.SetLength(offset);
        var place = _ms.Position;
        _ms.Position = offset;
        _ms.Write(bytes);
        _ms.Position = place;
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
        if (_ms.TryGetBuffer(out var held))
            return held.AsSpan(offset, count);
        var (copy, place) = (new byte[count], _ms.Position);
        _ms.Position = offset;
        _ms.ReadExactly(copy);
        _ms.Position = place;
        return copy;
    }

    private void createMs()
    {
        if (!_isClosed)
            return;
        _ms = new();
        _isClosed = false;
    }

    private void Replace(MemoryStream contents)
    {
        contents.Position = 0;
        AttachMemoryStream(contents, isClearOld: true);
    }
}
