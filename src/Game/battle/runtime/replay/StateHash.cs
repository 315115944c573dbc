using System.Globalization;

/// <summary>A hash of a battle's state, so that two runs can be compared frame by frame. It can also list the single values.</summary>
internal sealed class StateHash
{
    private readonly List<string>? _told;
    private ulong _hash = 14695981039346656037UL;
    private string _place = "";

    private StateHash(BattleControlManager battle, List<string>? told)
    {
        _told = told;
        Add("frame", battle.GetBattleFrame());
        Add("state", (int)battle.currentState);
        Add("dice", SRandom.GetRandSeed());
        for (var team = 1; team <= 2; team++)
            if (battle.GetTeamData(team) is { } side)
                AddTeam(side);
        var units = Partner.Manager<UnitManager>();
        AddUnits("crew", units.GetUnitList((int)Enum_Unit.SelfMask.Team1));
        AddUnits("foes", units.GetUnitList((int)Enum_Unit.SelfMask.Team2));
        AddUnits("others", units.GetUnitList((int)Enum_Unit.SelfMask.Team3));
        AddBullets();
        Partner.ManagerOrNone<WeatherManager>()?.Tell(Add);
    }

    public static ulong Of(BattleControlManager battle) => new StateHash(battle, null)._hash;

    /// <summary>Lists the hashed values, one per line.</summary>
    public static List<string> Tell(BattleControlManager battle)
    {
        var told = new List<string>();
        _ = new StateHash(battle, told);
        return told;
    }

    private void AddTeam(TeamData team)
    {
        Enter("side", (int)team.team);
        Add("energy", team.Cost_SN);
        Add("largest energy", team.CostMax_SN);
        Add("leader's charge", team.cardSystem.LeaderCharge);
        AddCards("deck", team.cardSystem.deck);
        AddCards("hand", team.cardSystem.hand);
        AddCards("graveyard", team.cardSystem.graveyard);
        AddBuffs(team.buffSystem);
    }

    private void AddCards(string pile, LinkHead<CardProperty> cards)
    {
        Add(pile, cards.count);
        for (var node = cards.first; node is not null; node = node.next)
        {
            Add(pile, node.item!.card?.ca.id ?? 0);
            AddBuffs(node.item.buffSystem);
        }
    }

    private void AddUnits(string side, List<Unit> units)
    {
        Enter(side, units.Count);
        Add("number", units.Count);
        for (var index = 0; index < units.Count; index++)
        {
            var unit = units[index];
            Enter(side, index);
            Add("record", unit.ca.id);
            Add("x", unit.x_SN);
            Add("y", unit.y_SN);
            Add("z", unit.z_SN);
            Add("hit points", unit.property.GetValueSN("CurrentHp"));
            Add("action", unit.currentAction?.ca.id ?? 0);
            Add("frame of the action", unit.currentAction?.currentFrame ?? 0);
            Add("pause between attacks", unit.ActingController?.AttackPause ?? 0);
            AddBuffs(unit.buffSystem);
        }
    }

    private void AddBullets()
    {
        foreach (var bullet in OEF.Instance.Scalable<BulletBase>())
        {
            Enter("bullet", bullet.ca.id);
            Add("x", bullet.x_SN);
            Add("y", bullet.y_SN);
            Add("z", bullet.z_SN);
        }
    }

    private void AddBuffs(BuffSystem buffs)
    {
        foreach (var buff in buffs.Walk(isLiveOnly: false))
        {
            Add("buff", buff.ca.id);
            Add("level of the buff", buff.Level);
            Add("frame of the buff", buff.CurrentFrame);
        }
    }

    private void Enter(string place, int number)
    {
        if (_told is not null)
            _place = string.Create(CultureInfo.InvariantCulture, $"{place} {number}: ");
    }

    private void Add(string what, long value)
    {
        _hash = (_hash ^ unchecked((ulong)value)) * 1099511628211UL;
        _hash ^= _hash >> 29;
        _told?.Add(string.Create(CultureInfo.InvariantCulture, $"{_place}{what} {value}"));
    }
}
