namespace Fights;

/// <summary>A fight as it went: its record as text, what each frame was as it began, the result, and all values of one frame if that was asked for.</summary>
internal sealed record Fought(int Seed, string Record, string Result, List<ulong> Frames, List<string> Told)
{
    public static Fought Read(BinaryReader file) => new(
        file.ReadInt32(), file.ReadString(), file.ReadString(), [.. Enumerable.Range(0, file.ReadInt32()).Select(_ => file.ReadUInt64())], [.. Enumerable.Range(0, file.ReadInt32()).Select(_ => file.ReadString())]);

    public void Write(BinaryWriter file)
    {
        file.Write(Seed);
        file.Write(Record);
        file.Write(Result);
        file.Write(Frames.Count);
        Frames.ForEach(file.Write);
        file.Write(Told.Count);
        Told.ForEach(file.Write);
    }

    /// <summary>The first frame that isn't the same, or none.</summary>
    public int? DiffersFrom(Fought other)
    {
        var same = Frames.Zip(other.Frames).TakeWhile(static pair => pair.First == pair.Second).Count();
        return same == Frames.Count && same == other.Frames.Count && ResultLines.SequenceEqual(other.ResultLines) ? null : same;
    }

    // Names are in the player's language, and the pictures of digits have no size where nothing is seen.
    public IEnumerable<string> ResultLines =>
        Result.Split('\n').Where(static line => !line.Contains("\"name\":") && !line.Contains("Path") && !line.Contains("\"width") && !line.Contains("\"height"));
}
