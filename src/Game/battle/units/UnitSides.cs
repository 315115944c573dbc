/// <summary>A list of units for each side that fights.</summary>
internal sealed class UnitSides
{
    /// <summary>In the order of the sides' bits: 1, 2, 4.</summary>
    public List<Unit>[] All { get; } = [[], [], []];

    /// <summary>The list of a side's bit, or null.</summary>
    public List<Unit>? Of(int selfMask) => selfMask switch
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
