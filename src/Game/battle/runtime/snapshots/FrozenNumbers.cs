/// <summary>The attributes of snapshots, by name. Snapshots share them with copy-on-write.</summary>
internal sealed class FrozenNumbers
{
    private static readonly string[] Keys = [.. Enum.GetNames<Enum_Buff.DamageSource>().Where(Enum_Buff.CheckIsInSnapshot)];

    private readonly PropertyUnit[] _values = new PropertyUnit[Keys.Length];

    public FrozenNumbers(PropertyUnitCA record)
    {
        for (var index = 0; index < Keys.Length; index++)
            Units[Keys[index]] = _values[index] = new PropertyUnit(record) { type = Keys[index] };
    }

    public Dictionary<string, PropertyUnit> Units { get; } = new(Keys.Length);

    /// <summary>The number of snapshots that share them.</summary>
    public int Holders { get; set; }

    public void Take(FrozenNumbers from)
    {
        for (var index = 0; index < _values.Length; index++)
            _values[index].Clone(from._values[index]);
    }

    /// <summary>Copies the attributes of a unit, a side or a card; missing ones are reset.</summary>
    public void Take(Dictionary<string, PropertyUnit> from)
    {
        for (var index = 0; index < _values.Length; index++)
        {
            if (from.TryGetValue(Keys[index], out var source))
                _values[index].Clone(source);
            else
                _values[index].Reuse();
        }
    }
}
