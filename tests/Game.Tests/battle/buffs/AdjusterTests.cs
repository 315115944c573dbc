namespace Game.Tests.battle.buffs;

public sealed class AdjusterTests : BuffTest
{
    [Theory]
    [InlineData(540, "value_SN=600000", "isPrecent=True value_SN=5000", "isPrecent=True value_SN=10000")]
    [InlineData(150, "isPrecent=True value_SN=5000")]
    [InlineData(240, "value_SN=600000 isAddTime=False")]
    [InlineData(300, "isPrecent=True value_SN=5000 isAddTime=False")]
    [InlineData(303, "value_SN=600000 customTag=T")]
    public void Durations_are_changed_by_frames_and_then_by_a_factor(int frames, params string[] adjusters)
    {
        var buff = Buff("持续效果", "durationFrame=300");
        var ids = adjusters.Select(values => Buff("调整持续时间-指定buff", $"bForever=True buff={buff} {values}")).ToArray();
        BeginWithBuffs();
        Note("T", 3 * One);
        foreach (var id in ids)
            Give(id, Hero);
        Assert.Equal((frames, 300), (Lay(buff, Hero).CurrentFrame, Lay(buff, Foe).CurrentFrame));
    }

    [Theory]
    [InlineData("刷新持续时间", "overlayTimeType=Add frame=30", 40)]
    [InlineData("刷新持续时间", "overlayTimeType=Reset", 20)]
    [InlineData("调整持续时间-指定buff类型", "frame=7 buffType=13000900", 17)]
    [InlineData("调整持续时间-指定buff类型", "frame=7 isAddTime=False buffType=13000900", 3)]
    public void Running_buffs_get_time(string kind, string values, int frames)
    {
        WriteConfig("BuffTypeFactory", "<item id='13000900' idCN='group'><mod>覆盖</mod></item>");
        var buff = Buff("持续效果", "durationFrame=20 buffTypeFO=13000900");
        var time = Buff(kind, $"targetBuffId={buff} {values}");
        BeginWithBuffs();
        var held = Lay(buff, Hero);
        StepBuffs(Hero, 10);
        Give(time, Hero);
        Assert.Equal((frames, 20), (held.CurrentFrame, held.lastingFrame));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Attributes_follow_another_buffs_level(int levelMax)
    {
        string[] luck = ["attributeType=Luck numberType=Number value_SN=10000 level=1", "attributeType=Luck numberType=Number value_SN=20000 level=2"];
        var leader = Buff("持续效果", "bForever=True levelMax=2", Rows("attributeChangeList", "attributeType=Cri numberType=Number value_SN=1 level=1"));
        var follower = Buff("效果修正", $"bForever=True overlayType=NotChange levelMax={levelMax} targetBuffId={leader}", Rows("attributeChangeList", luck));
        BeginWithBuffs();
        var led = Lay(leader, Hero);
        var following = Lay(follower, Hero);
        Assert.Equal(One, Luck());
        led.AddLevel(1);
        Assert.Equal(2 * One, Luck());
        Give(follower, Hero);
        Assert.Equal((2 * One, 1), (Luck(), following.Level));
        following.Dispel(9, true);
        Assert.Equal((0, true), (Luck(), following.IsEnd));

        long Luck() => Hero.property.GetValueSN("Luck");
    }

    [Fact]
    public void Actions_bring_another_buff_in_place_of_one()
    {
        var asked = Buff("持续效果", "bForever=True");
        var exchange = Buff("替换未生效buff", $"bForever=True aimBuffId={asked} changeBuffId={Mark}");
        BeginWithBuffs();
        Give(exchange, Hero);
        Give(asked, Foe);
        Assert.Equal(0, Marks(Foe));
        Values.actionData!.SetBuffExchange(Hero);
        Give(asked, Foe);
        Assert.Equal((1, 1), (Marks(Foe), Foe.buffSystem.GetBuffLevel(asked)));
    }
}
