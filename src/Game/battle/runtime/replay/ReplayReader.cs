using System.Globalization;

/// <summary>Reads the fields of a battle's record in sequence.</summary>
internal sealed class ReplayReader(string[] parts)
{
    public const string NoList = "-";

    public string[] Parts { get; } = parts;

    public bool IsAtEnd => Place >= Parts.Length;

    public int Place { get; set; }

    public string Text() => Place < Parts.Length ? Parts[Place++] : throw new FormatException("The record of a battle ends too early.");

    public int Whole() => int.TryParse(Text(), CultureInfo.InvariantCulture, out var value) ? value : throw NoNumber();

    public long Long() => long.TryParse(Text(), CultureInfo.InvariantCulture, out var value) ? value : throw NoNumber();

    /// <summary>Ids separated by commas; null when there is no list, which differs from an empty one.</summary>
    public string? List()
    {
        var text = Text();
        return text == NoList ? null : text.Split(',', StringSplitOptions.RemoveEmptyEntries).All(id => int.TryParse(id, CultureInfo.InvariantCulture, out _)) ? text : throw NoNumber();
    }

    public bool Flag() => bool.Parse(Text());

    /// <summary>The operations of both sides in a frame.</summary>
    public Replay.OperationLog Operation() => new(Whole(), Flag(), Whole(), Whole(), Long(), Flag(), Whole(), Whole(), Long());

    private FormatException NoNumber() => new($"The record of a battle has \"{Parts[Place - 1]}\" in field {Place} in place of a number.");
}
