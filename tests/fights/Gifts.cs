namespace Fights;

/// <summary>Hands out small buffs of all kinds at random while a battle runs; a repeated battle gets the same ones.</summary>
internal sealed class Gifts
{
    private const int FirstId = 10480000;
    private const int Rounds = 4;
    private const int FramesForOne = 40;

    private readonly Random _random;
    private readonly int _count;

    public Gifts(int seed)
    {
        var factory = Partner.Factory<BuffFactory>();
        _count = factory.ModNames.Count * Rounds + 1;
        if (!factory.HasRecord(FirstId))
            WriteRecords(factory);
        _random = new Random(seed);
    }

    /// <summary>Gives a buff to a random holder, or nothing; called at the start of each frame.</summary>
    public void Give()
    {
        if (_random.Next(FramesForOne) > 0)
            return;
        var units = Partner.Manager<UnitManager>().GetUnitList((int)(_random.Next(2) == 0 ? Enum_Unit.SelfMask.Team1 : Enum_Unit.SelfMask.Team2));
        var id = FirstId + _random.Next(_count);
        if (units.Count > 0)
            units[_random.Next(units.Count)].AddBuff(id);
    }

    // Amounts are 1. A buff that leads to another one gives a short mark, so that gifts never cause further gifts.
    private static void WriteRecords(BuffFactory factory)
    {
        static BuffRows RowsThatLeadTo(int buff) => new(name => name switch
        {
            nameof(BuffFactory) => buff,
            "" or nameof(EffectFactory) or nameof(SoundFactory) or nameof(BattleInfoFactory) or nameof(BuffTypeFactory) => -1,
            _ => CBus.Instance.GetFactory(name, false, true)?.GetFactoryData().dataDic.Keys.Order().FirstOrDefault(-1) ?? -1,
        });
        factory.TakeRow(FirstId, RowsThatLeadTo(-1).Write(FirstId, "持续效果", 1, 10000));
        var rows = RowsThatLeadTo(FirstId);
        var id = FirstId;
        for (var round = 1; round <= Rounds; round++)
            foreach (var kind in factory.ModNames)
                factory.TakeRow(++id, rows.Write(id, kind, round, 10000));
    }
}
