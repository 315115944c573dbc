namespace Fights;

/// <summary>A finished fight: its record as text, the state at the start of each frame, the result, and all values of one frame if requested.</summary>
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

    /// <summary>The first frame that differs, or none.</summary>
    public int? DiffersFrom(Fought other)
    {
        var same = Frames.Zip(other.Frames).TakeWhile(static pair => pair.First == pair.Second).Count();
        return same == Frames.Count && same == other.Frames.Count && ResultLines.SequenceEqual(other.ResultLines) ? null : same;
    }

    // Leaves out names, which are in the player's language, and the sizes of digits, which have no pictures without a view.
    public IEnumerable<string> ResultLines =>
        Result.Split('\n').Where(static line => !line.Contains("\"name\":") && !line.Contains("Path") && !line.Contains("\"width") && !line.Contains("\"height"));
}
