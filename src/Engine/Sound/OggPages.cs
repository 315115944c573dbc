using System.Buffers.Binary;

namespace Engine;

/// <summary>
/// A sound file that begins a little before a place in it: its headers, and then the pages from there on. The decoder reads it from end to end like any
/// other; its own way of seeking never comes back from some places.
/// </summary>
internal sealed class OggPages : MemoryStream
{
    private const int Head = 27;

    private readonly int _headersEnd;
    private readonly int _start;

    /// <param name="frame">The first page to be read ends before it, as far as there is one.</param>
    public OggPages(byte[] ogg, long frame) : base(ogg, writable: false)
    {
        for (int place = 0, end; place + Head <= ogg.Length; place = end)
        {
            var parts = ogg[place + Head - 1];
            end = place + Head + parts;
            foreach (var length in ogg.AsSpan(place + Head, Math.Min(parts, ogg.Length - place - Head)))
                end += length;
            // How many frames there are up to its end: none in the headers, less than none where no packet ends.
            var frames = BinaryPrimitives.ReadInt64LittleEndian(ogg.AsSpan(place + 6));
            if (frames == 0)
                _headersEnd = _start = end;
            else if (frames > frame)
                break;
            else if (frames > 0 && !BeginsWithin(ogg[place + 5]))
                _start = place;
        }
    }

    public override bool CanSeek => false;

    public override int Read(byte[] buffer, int offset, int count)
    {
        if (Position == _headersEnd)
            Position = _start;
        return base.Read(buffer, offset, Position < _headersEnd ? Math.Min(count, _headersEnd - (int)Position) : count);
    }

    public override int Read(Span<byte> buffer)
    {
        if (Position == _headersEnd)
            Position = _start;
        return base.Read(Position < _headersEnd && buffer.Length > _headersEnd - Position ? buffer[..(_headersEnd - (int)Position)] : buffer);
    }

    // The first of its packets may have begun on the page before.
    private static bool BeginsWithin(byte flags) => (flags & 1) != 0;
}
