namespace Game.Tests.battle.buffs;

public sealed class RegistryTests : BuffTest
{
    [Fact]
    public void A_buff_acts_where_its_holder_can_be_hit_and_comes_back_as_new()
    {
        var plain = Buff("计算自定义数据", "formulaStr=1");
        var still = Buff("计算自定义数据", "formulaStr=1 isNotChangePos=True");
        BeginWithBuffs();
        var place = new PointSN(7, 8, 9);
        var factory = Partner.Factory<BuffFactory>();
        var buff = factory.Produce(plain, Hero, Values, null, Foe, place, true, 42, 5)!;
        Assert.Equal((Foe.GetHitPoint().x_SN, 42, 5, true), (buff.positionSN.x_SN, buff.from, buff.fromUnitSID, buff.isSkill));
        Assert.Equal(7, factory.Produce(still, Hero, Values, null, Foe, place, true, 42, 5)!.positionSN.x_SN);
        Assert.Equal(7, factory.Produce(plain, Hero, Values, null, Team, place, true, 42, 5)!.positionSN.x_SN);
        buff.Recycle();
        Assert.NotSame(buff, factory.Produce(plain, Hero, Values, null, Foe, place, false, 1, -1));
        Step(1);
        var reused = factory.Produce(plain, null, null, null, null, place, false, 1, -1)!;
        Assert.Same(buff, reused);
        Assert.Equal((null, false, null), (reused.owner, reused.isSkill, reused.snapshot));
    }

    [Fact]
    public void A_buff_that_nobody_has_written_is_named_once_and_comes_to_nothing()
    {
        var tree = Buff("持续效果", "bForever=True", Rows("dispelEffectList", "targetType=Target buffId=10499999"));
        BeginWithBuffs();
        for (var time = 0; time < 2; time++)
            Lay(tree, Hero).Dispel(1, true);
        Assert.Single(Logged, text => text.Contains("10499999"));
    }

    [Fact]
    public void A_broken_chain_of_buffs_ends()
    {
        // Each starts two more of its kind, for ever.
        var endless = Lasting + 1;
        Assert.Equal(endless, Buff("BUFF树", "", $"<treeRoot><_item><targetType>Target</targetType><buffId>{endless}</buffId></_item>" +
            $"<_item><targetType>Target</targetType><buffId>{endless}</buffId></_item><_item/><_item/></treeRoot>"));
        BeginWithBuffs();
        Give(endless, Hero);
        Give(endless, Hero);
        Assert.Single(Logged, text => text.Contains("without end"));
        Give(Mark, Hero);
        Assert.Equal(1, Marks(Hero));
    }

    [Fact]
    public void A_shield_that_answers_every_shield_ends()
    {
        var shield = Buff("护盾", "durationFrame=9");
        var answer = Buff("战斗触发-特殊效果", $"bForever=True specialEffect=Shield cooldownFrame=0 buffId={shield}");
        BeginWithBuffs();
        Give(answer, Hero);
        Give(shield, Foe);
        Assert.True(Hero.buffSystem.Holds("Shield") && Foe.buffSystem.Holds("Shield"));
        Assert.Single(Logged, text => text.Contains("without end"));
    }
}
