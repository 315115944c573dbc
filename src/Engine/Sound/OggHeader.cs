using System.Buffers.Binary;

namespace Engine;

/// <summary>The properties of an Ogg Vorbis file, read without decoding it.</summary>
internal readonly record struct OggHeader(int Channels, int Rate, long FrameCount)
{
    // The first page holds 27 bytes, one for the length of its only packet, and that packet: 1, "vorbis", version, channels, rate.
    private const int Packet = 28;

    private const int HighestRate = 192_000;

    public static bool TryRead(ReadOnlySpan<byte> file, out OggHeader header)
    {
        header = default;
        if (file.Length < Packet + 30 || !file.StartsWith("OggS"u8) || !file[(Packet + 1)..].StartsWith("vorbis"u8))
            return false;
        // The last page contains the total number of frames.
        var last = file.LastIndexOf("OggS"u8);
        if (last + 14 > file.Length)
            return false;
        header = new(file[Packet + 11], BinaryPrimitives.ReadInt32LittleEndian(file[(Packet + 12)..]), BinaryPrimitives.ReadInt64LittleEndian(file[(last + 6)..]));
        return header is { Channels: 1 or 2, Rate: > 0 and <= HighestRate, FrameCount: > 0 };
    }
}
