namespace Game.Tests.battle.buffs;

public sealed class SelfTriggerTests : BuffTest
{
    [Theory]
    [InlineData("", 3)]
    [InlineData("Real", 3)]
    [InlineData("Fire", 0)]
    public void Hits_are_answered_by_their_kind(string type, int answers)
    {
        var trigger = Buff("自身触发-受击触发", $"bForever=True buffId={Mark}", type == "" ? "" : Rows("typeList", $"type={type}"));
        BeginWithBuffs();
        Give(trigger, Foe);
        for (var time = 0; time < 3; time++)
            Give(Hit, Foe);
        Assert.Equal(answers, Marks(Foe));
    }

    [Fact]
    public void A_trigger_that_a_hit_brings_waits_for_the_next_hit()
    {
        var second = Buff("自身触发-受击触发", $"bForever=True buffId={Mark}");
        var first = Buff("自身触发-受击触发", $"bForever=True buffId={second}");
        BeginWithBuffs();
        Give(first, Foe);
        Give(Hit, Foe);
        Assert.Equal(0, Marks(Foe));
        Give(Hit, Foe);
        Assert.Equal(1, Marks(Foe));
    }

    [Fact]
    public void A_heal_in_time_saves_a_life()
    {
        var heal = Buff("伤害", "type=Heal source=FixedValue skillRateFactorSN=50000");
        var trigger = Buff("自身触发-受到致命伤害", $"durationFrame=1 buffId={heal}");
        var last = Buff("自身触发-单位阵亡", $"bForever=True buffId={Mark}");
        BeginWithBuffs();
        Values.SetAttributeBase(One, "MakeHealMultiplier", "Number");
        Foe.property.SetAttributeBase(One, "CurrentHp", "Number");
        Give(trigger, Foe);
        Give(last, Foe);
        Give(Hit, Foe);
        Assert.Equal((true, 5 * One, 0), (Foe.isAlive, Foe.property.GetValueSN("CurrentHp"), Marks(Foe)));
        StepBuffs(Foe, 2);
        Foe.property.SetAttributeBase(One, "CurrentHp", "Number");
        Give(Hit, Foe);
        Assert.Equal((false, 1), (Foe.isAlive, Marks(Foe)));
    }

    [Fact]
    public void A_hit_can_bring_something_for_both()
    {
        var trigger = Buff("自身触发-造成伤害", $"bForever=True targetBuffId={Mark} cooldownFrame=2");
        BeginWithBuffs();
        var held = (BuffSefTriggerSetDamage)Lay(trigger, Hero);
        held.Add2Buff(Foe);
        held.Add2Buff(Foe);
        Assert.Equal((0, 1), (Marks(Hero), Marks(Foe)));
        StepBuffs(Hero, 2);
        held.Add2Buff(Foe);
        Assert.Equal(2, Marks(Foe));
    }

    [Theory]
    [InlineData("", true, true, 1)]
    [InlineData("", false, true, 0)]
    [InlineData("isSkill=False", false, true, 1)]
    [InlineData("isEnemyOnly=True", true, false, 0)]
    [InlineData("", true, false, 1)]
    public void Kills_count_when_they_are_meant(string values, bool isSkill, bool isFoe, int answers)
    {
        var trigger = Buff("自身触发-技能击杀", $"bForever=True buffId={Mark} {values}");
        BeginWithBuffs();
        Give(trigger, Hero);
        Give(trigger, Foe);
        Events.Broadcast<Unit, Unit, bool, Snapshot>(Enum_Event.Kill, Hero, isFoe ? Foe : Hero, isSkill, Values);
        Events.Broadcast<Unit, Unit, bool, Snapshot>(Enum_Event.Kill, Owner, Foe, isSkill, Values);
        Events.Broadcast<Unit, Unit, bool, Snapshot>(Enum_Event.Kill, Foe, Hero, isSkill, Values);
        Assert.Equal(answers, Marks(Hero));
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 1)]
    public void A_buff_follows_another_one(bool isSelf, int answers)
    {
        var asked = Buff("计算自定义数据", "formulaStr=1");
        var trigger = Buff("自身触发-指定buff", $"bForever=True buffId={Mark} buff={asked} isSelf={isSelf}");
        BeginWithBuffs();
        Give(trigger, Hero);
        Give(asked, Foe, Hero);
        Give(asked, Hero, Foe);
        Assert.Equal(answers, Marks(Hero));
    }
}
