using System.Buffers.Binary;

namespace Engine;

/// <summary>
/// A view of a sound file that starts shortly before a given frame: the headers, followed by the pages from there on. The decoder reads it sequentially,
/// since its own seek hangs at some positions.
/// </summary>
internal sealed class OggPages : MemoryStream
{
    private const int Head = 27;

    private readonly int _headersEnd;
    private readonly int _start;

    /// <param name="frame">The first page that is read ends before this frame, if there is such a page.</param>
    public OggPages(byte[] ogg, long frame) : base(ogg, writable: false)
    {
        for (int place = 0, end; place + Head <= ogg.Length; place = end)
        {
            var parts = ogg[place + Head - 1];
            end = place + Head + parts;
            foreach (var length in ogg.AsSpan(place + Head, Math.Min(parts, ogg.Length - place - Head)))
                end += length;
            // The frame number at the end of the page: 0 in the headers, negative if no packet ends on the page.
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

    // Whether the page starts with the rest of a packet from the previous one.
    private static bool BeginsWithin(byte flags) => (flags & 1) != 0;
}
