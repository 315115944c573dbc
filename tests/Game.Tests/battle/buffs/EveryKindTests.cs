using Fights;

namespace Game.Tests.battle.buffs;

/// <summary>Makes a buff of each kind there is, from records that the kinds' own properties describe.</summary>
public sealed class EveryKindTests : BuffTest
{
    private readonly int[] _ids;
    private readonly BuffFactory _factory;
    private readonly List<string> _faults = [];
    private readonly BuffRows _rows;
    private int _follower;

    public EveryKindTests()
    {
        _ids = [.. new BuffFactory().ModNames.Select(_ => Buff("持续效果"))];
        BeginWithBuffs();
        _factory = Partner.Factory<BuffFactory>();
        _factory.ClearCADicCache();
        _follower = Mark;
        _rows = new(IdOf);
    }

    /// <summary>0 leaves every property as it is; the others fill all in, and choose other options each.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Each_begins_and_runs_and_leaves_nothing_behind(int round)
    {
        // Cards and sides can only hold some kinds.
        var ofCards = ((string)_factory.GetMod("抽卡")!.GetPrimaryPropertyVO("buffId")!.arg1!).Split(',', '#');
        for (var index = 0; index < _ids.Length; index++)
        {
            var name = _factory.ModNames[index];
            Write(index, round, 20000);
            var unit = Place(1);
            Try(name, unit, () => Give(_ids[index], unit));
            unit.Dead();
            if (!ofCards.Contains(name))
                continue;
            foreach (var holder in new IBuffSystem[] { Draw(Blow), Team })
                Try(name, holder, () => Give(_ids[index], holder));
        }
        Assert.Empty(_faults);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(1, true)]
    public void Each_that_is_dispelled_while_it_starts_leaves_nothing_behind(int round, bool isByLevel)
    {
        var dispelled = 0;
        if (isByLevel)
            Events.AddListener<BuffSustain, int>(Enum_Event.BuffLevelChange, (buff, levels) => DispelAtOnce(buff, levels > 0));
        else
            Events.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, buff => DispelAtOnce(buff, true));
        Each_begins_and_runs_and_leaves_nothing_behind(round);
        Assert.True(dispelled > 100);

        void DispelAtOnce(BuffBase buff, bool isStarting)
        {
            if (isStarting && buff is BuffSustain lasting && _ids.Contains(buff.ca.id))
                dispelled += lasting.Dispel(lasting.levelMax, true);
        }
    }

    [Fact]
    public void A_card_can_be_banished_while_a_buff_starts_on_it()
    {
        var banished = 0;
        Events.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, buff =>
        {
            if (buff.target is not CardProperty { card: { } card })
                return;
            card.Banished(true);
            banished++;
        });
        var before = Describe(Team);
        for (var index = 0; index < _ids.Length; index++)
        {
            if (!Lasts(index))
                continue;
            Write(index, 1, 20000);
            Give(_ids[index], Draw(Blow));
            Step(1);
        }
        Assert.Equal(before, Describe(Team));
        Assert.True(banished > 100);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void All_that_last_get_along_on_one_unit(int round)
    {
        var unit = Place(1);
        Try("all", unit, () =>
        {
            GiveAllThatLast(unit, round);
            Step(2);
            Give(Hit, unit, Foe);
        });
        Assert.Empty(_faults);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void A_buff_that_nobody_has_written_is_named_once_whoever_asks_for_it(int round)
    {
        _follower = 10499999;
        Logged.Clear();
        for (var index = 0; index < _ids.Length; index++)
        {
            Write(index, round, 10000);
            Give(_ids[index], Place(1));
        }
        GiveAllThatLast(Hero, round);
        for (var time = 0; time < 3; time++)
        {
            Give(Hit, Hero, Foe);
            Give(Hit, Foe, Hero);
            Step(3);
        }
        DispelAll(Hero);
        Assert.Single(Logged, line => line.Contains("10499999"));
        Assert.DoesNotContain(Logged, line => line.StartsWith("Exception"));
    }

    private bool Lasts(int index) => _factory.GetMod(_factory.ModNames[index])!.classType!.IsAssignableTo(typeof(BuffSustain));

    private void GiveAllThatLast(Unit unit, int round)
    {
        for (var index = 0; index < _ids.Length; index++)
        {
            // Amounts of 1, as many factors of 2 would be too much.
            Write(index, round, 10000);
            if (Lasts(index))
                Give(_ids[index], unit);
        }
        Assert.InRange(unit.buffSystem.GetBuffLink().count + unit.buffSystem.GetCannotBeDispelledBuffLink().count, 100, _ids.Length);
    }

    private void Try(string name, IBuffSystem holder, Action give)
    {
        Logged.Clear();
        try
        {
            DispelAll(holder);
            var before = Describe(holder);
            give();
            Step(8);
            DispelAll(holder);
            // A product that has left the battle may already be in use for something else.
            var after = holder is Product { isRecycled: true } ? before : Describe(holder);
            foreach (var key in before.Keys.Union(after.Keys))
                if (before.GetValueOrDefault(key) != after.GetValueOrDefault(key))
                    _faults.Add($"{name} on {holder.GetType().Name}: {key} {before.GetValueOrDefault(key)} -> {after.GetValueOrDefault(key)}");
        }
        catch (Exception failure)
        {
            _faults.Add($"{name} on {holder.GetType().Name}: {failure}");
        }
        _faults.AddRange(Logged.Where(line => line.StartsWith("Exception") || line.StartsWith("Error")).Select(line => $"{name}: {line}"));
    }

    private static void DispelAll(IBuffSystem holder)
    {
        // Buffs that end may add others.
        for (var time = 0; time < 2; time++)
        {
            foreach (var buff in holder.buffSystem.Walk(isLiveOnly: true))
                buff.Dispel(buff.levelMax, true);
            Step(1);
            StepBuffs(holder);
        }
    }

    /// <summary>Everything that a buff may change while it lasts. Wounds and prices remain afterwards.</summary>
    private static Dictionary<string, string> Describe(IBuffSystem holder)
    {
        var values = new Dictionary<string, string>();
        foreach (var (type, value) in holder.property.propertyDic)
            if (type is not ("CurrentHp" or "CostOffset" or "TempCostOffset"))
                values[type] = value.GetValueSN().ToString();
        foreach (var (type, value) in Team.property.propertyDic)
            values["team " + type] = value.GetValueSN().ToString();
        foreach (var field in holder.GetType().GetFields())
            if (field.FieldType == typeof(bool) && field.Name is not ("isAlive" or "isRecycled"))
                values[field.Name] = field.GetValue(holder)!.ToString()!;
        foreach (var type in Enum.GetNames<Enum_Buff.SpecialEffect>())
            values["held " + type] = holder.buffSystem.Holds(type).ToString();
        foreach (var (kind, listeners) in Events.MyEvent)
            values["listeners of " + kind] = $"{listeners?.GetInvocationList().Length}";
        return values;
    }

    private void Write(int index, int round, long amountSN) =>
        _factory.ReplaceCA(_ids[index], _rows.Write(_ids[index], _factory.ModNames[index], round, amountSN));

    private int IdOf(string name) => name switch
    {
        nameof(BuffFactory) => _follower,
        nameof(UnitFactory) => Fighter,
        nameof(SkillFactory) => Blow,
        nameof(CardFactory) => CardOf(Blow),
        nameof(UnitActionFactory) => Skill,
        nameof(ControllerFactory) => 10300900,
        nameof(FrameEventFactory) => 10500900,
        // The battle has no view, and of several buffs in a group only one would remain.
        "" or nameof(EffectFactory) or nameof(SoundFactory) or nameof(BattleInfoFactory) or nameof(BuffTypeFactory) => -1,
        var other => CBus.Instance.GetFactory(other, false, true)?.GetFactoryData().dataDic.Keys.Order().FirstOrDefault(-1) ?? -1,
    };
}
