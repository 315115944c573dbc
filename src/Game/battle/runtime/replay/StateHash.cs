/// <summary>Sums up all that decides a battle in one number, so that two runs can be compared frame by frame.</summary>
internal static class StateHash
{
    public static ulong Of(BattleControlManager battle)
    {
        var hash = 14695981039346656037UL;
        Add(ref hash, battle.GetBattleFrame());
        Add(ref hash, (int)battle.currentState);
        Add(ref hash, SRandom.GetRandSeed());
        for (var team = 1; team <= 2; team++)
            if (battle.GetTeamData(team) is { } side)
                AddTeam(ref hash, side);
        var units = Partner.Manager<UnitManager>();
        AddUnits(ref hash, units.GetUnitList((int)Enum_Unit.SelfMask.Team1));
        AddUnits(ref hash, units.GetUnitList((int)Enum_Unit.SelfMask.Team2));
        AddUnits(ref hash, units.GetUnitList((int)Enum_Unit.SelfMask.Team3));
        return hash;
    }

    private static void AddTeam(ref ulong hash, TeamData team)
    {
        Add(ref hash, team.Cost_SN);
        AddCards(ref hash, team.cardSystem.deck);
        AddCards(ref hash, team.cardSystem.hand);
        AddCards(ref hash, team.cardSystem.graveyard);
        AddBuffs(ref hash, team.buffSystem);
    }

    private static void AddCards(ref ulong hash, LinkHead<CardProperty> pile)
    {
        Add(ref hash, pile.count);
        for (var node = pile.first; node is not null; node = node.next)
            Add(ref hash, node.item!.card?.ca.id ?? 0);
    }

    private static void AddUnits(ref ulong hash, List<Unit> units)
    {
        Add(ref hash, units.Count);
        for (var index = 0; index < units.Count; index++)
        {
            var unit = units[index];
            Add(ref hash, unit.ca.id);
            Add(ref hash, unit.x_SN);
            Add(ref hash, unit.y_SN);
            Add(ref hash, unit.z_SN);
            Add(ref hash, unit.property.GetValueSN("CurrentHp"));
            Add(ref hash, unit.currentAction?.ca.id ?? 0);
            Add(ref hash, unit.currentAction?.currentFrame ?? 0);
            AddBuffs(ref hash, unit.buffSystem);
        }
    }

    private static void AddBuffs(ref ulong hash, BuffSystem buffs)
    {
        foreach (var buff in buffs.Walk(isLiveOnly: false))
        {
            Add(ref hash, buff.ca.id);
            Add(ref hash, buff.Level);
            Add(ref hash, buff.CurrentFrame);
        }
    }

    private static void Add(ref ulong hash, long value)
    {
        hash = (hash ^ unchecked((ulong)value)) * 1099511628211UL;
        hash ^= hash >> 29;
    }
}
