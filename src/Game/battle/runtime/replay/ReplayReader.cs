using System.Globalization;

/// <summary>Reads the fields of a battle's record one after the other.</summary>
internal sealed class ReplayReader(string[] parts)
{
    public string[] Parts { get; } = parts;

    public int Place { get; set; }

    public string Text() => Place < Parts.Length ? Parts[Place++] : throw new FormatException("The record of a battle ends too early.");

    public int Whole() => int.Parse(Text(), CultureInfo.InvariantCulture);

    public long Long() => long.Parse(Text(), CultureInfo.InvariantCulture);

    public bool Flag() => bool.Parse(Text());

    /// <summary>What both sides did in a frame.</summary>
    public Replay.OperationLog Operation() => new(Whole(), Flag(), Whole(), Whole(), Long(), Flag(), Whole(), Whole(), Long());
}
