/// <summary>Lists of units, or of what is known of them, one for each side that fights.</summary>
internal sealed class UnitSides<T>
{
    /// <summary>In the order of the sides' bits: 1, 2, 4.</summary>
    public List<T>[] All { get; } = [[], [], []];

    /// <summary>The list of a side's bit, or none.</summary>
    public List<T>? Of(int selfMask) => selfMask switch
    {
        (int)Enum_Unit.SelfMask.Team1 => All[0],
        (int)Enum_Unit.SelfMask.Team2 => All[1],
        (int)Enum_Unit.SelfMask.Team3 => All[2],
        _ => null,
    };

    public void Clear()
    {
        foreach (var side in All)
            side.Clear();
    }
}

/// <summary>Somebody who has fallen. The unit leaves the field, and may come back from the pool as somebody else; what it was stays known.</summary>
internal readonly record struct Fallen(UnitCA Record, Held<Unit> Unit);
