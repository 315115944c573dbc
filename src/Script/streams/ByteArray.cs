using System.IO;
using System.IO.Compression;

namespace as3.flash.utils;

/// <summary>A growing run of bytes with a position; the most significant byte comes first unless it is told otherwise.</summary>
public partial class ByteArray : IDataInput, IDataOutput, IDisposable
{
    private MemoryStream ms = null!;
    private bool isclosed = true;
    private int _pos;
    private bool isbig = true;

    public ByteArray() => createMs();

    /// <summary>A copy of all bytes, with the position at their end.</summary>
    public ByteArray(byte[] bytes, string ed) : this(bytes, 0, bytes.Length, ed) => _pos = bytes.Length;

    /// <summary>A copy of some bytes, with the position at their start.</summary>
    public ByteArray(byte[] bytes, int offest, int Length, string ed) : this()
    {
        ms.Write(bytes, offest, Length);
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
        get => isclosed ? 0 : (int)ms.Length;
        set
        {
            createMs();
            ms.SetLength(value);
            _pos = System.Math.Min(_pos, value);
        }
    }

    public uint bytesAvailable => (uint)System.Math.Max(length - _pos, 0);

    public byte this[int index]
    {
        get
        {
            createMs();
            return (uint)index < ms.Length ? Held(index, 1)[0] : throw new IndexOutOfRangeException();
        }
        set
        {
            Store(index, [value]);
        }
    }

    public string getEndian() => isbig ? Endian.BIG_ENDIAN : Endian.LITTLE_ENDIAN;

    public void setEndian(string? cnt) => isbig = cnt == Endian.BIG_ENDIAN;

    public uint getBytesAvailable() => bytesAvailable;

    public uint getObjectEncoding() => throw new NotImplementedException();

    public void setObjectEncoding(uint val) => throw new NotImplementedException();

    public byte[] ToArray() => isclosed ? [] : ms.ToArray();

    public override string ToString() => BitConverter.ToString(ToArray());

    /// <summary>Releases all bytes; the next write starts anew.</summary>
    public void clear()
    {
        if (!isclosed)
            ms.Dispose();
        DetachMemoryStream();
    }

    public void reset()
    {
        createMs();
        ms.SetLength(0);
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

    /// <summary>Works on the caller's stream from now on.</summary>
    public void AttachMemoryStream(MemoryStream stream, bool isClearOld)
    {
        if (isClearOld)
            clear();
        ms = stream;
        isclosed = false;
        _pos = (int)stream.Position;
    }

    public void DetachMemoryStream() => (isclosed, _pos) = (true, 0);

    /// <summary>Writes at the underlying stream's position, not at this one's.</summary>
    public void WriteInto(byte[] bytes)
    {
        createMs();
        ms.Write(bytes);
        _pos = (int)ms.Position;
    }

    public void Dispose()
    {
        clear();
        GC.SuppressFinalize(this);
    }

    /// <summary>Writes bytes at an offset; the position stays.</summary>
    internal void Store(int offset, ReadOnlySpan<byte> bytes)
    {
        createMs();
        if (offset > ms.Length)
            ms.SetLength(offset);
        var place = ms.Position;
        ms.Position = offset;
        ms.Write(bytes);
        ms.Position = place;
    }

    internal ReadOnlySpan<byte> Range(uint offset, uint length)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(offset, (uint)this.length, "");
        var rest = (uint)this.length - offset;
        return isclosed ? [] : Held((int)offset, (int)(length == 0 || length > rest ? rest : length));
    }

    // A caller's stream may not expose its buffer; then the bytes are copied.
    private ReadOnlySpan<byte> Held(int offset, int count)
    {
        if (ms.TryGetBuffer(out var held))
            return held.AsSpan(offset, count);
        var (copy, place) = (new byte[count], ms.Position);
        ms.Position = offset;
        ms.ReadExactly(copy);
        ms.Position = place;
        return copy;
    }

    private void createMs()
    {
        if (!isclosed)
            return;
        ms = new();
        isclosed = false;
    }

    private void Replace(MemoryStream contents)
    {
        contents.Position = 0;
        AttachMemoryStream(contents, isClearOld: true);
    }
}
