namespace Game.Tests.battle.buffs;

public sealed class ContainerTests : BuffTest
{
    [Theory]
    [InlineData("免疫效果", "immuneEffect=NegativeEffect", true)]
    [InlineData("免疫效果", "immuneEffect=PositiveEffect", false)]
    [InlineData("免疫特殊效果", "immuneEffect=DotSourceUp", true)]
    [InlineData("免疫特殊效果", "immuneEffect=Null", false)]
    [InlineData("免疫指定Buff", "buff=10400902", true)]
    [InlineData("免疫指定Buff", "buff=10400903", false)]
    public void Immunities_refuse_buffs_at_the_door(string kind, string values, bool isRefused)
    {
        var bad = Buff("设置周期buff属性", "bForever=True baseEffect=NegativeEffect");
        var immunity = Buff(kind, "bForever=True " + values);
        BeginWithBuffs();
        Give(immunity, Hero);
        var heard = 0;
        Events.AddListener<BuffBase>(Enum_Event.Record_Buff, _ => heard++);
        var before = Hero.buffSystem.history.length;
        Assert.Equal(0, Give(bad, Hero));
        Assert.Equal(isRefused ? 0 : 1, Hero.buffSystem.GetBuffLevel(bad));
        Assert.Equal(isRefused ? 0 : 1, heard);
        Assert.Equal(isRefused ? before : before + 1, Hero.buffSystem.history.length);
    }

    [Fact]
    public void A_buff_comes_in_place_of_another_one_once()
    {
        var (wanted, given, other) = (Buff("持续效果", "bForever=True"), Buff("持续效果", "bForever=True"), Buff("持续效果", "bForever=True"));
        var exchange = Buff("替换buff", $"bForever=True aimBuffId={wanted} changeBuffId={given}");
        var next = Buff("替换buff", $"bForever=True aimBuffId={given} changeBuffId={other}");
        BeginWithBuffs();
        Give(exchange, Hero, Foe);
        Give(next, Hero);
        var buff = Make(wanted, Hero);
        buff.from = 77;
        Hero.AddBuff(buff);
        var held = Hero.buffSystem.GetSpecifiedBuff(given)!;
        Assert.Equal((Foe, 77), (held.owner, held.from));
        Assert.Null(Hero.buffSystem.GetSpecifiedBuff(wanted));
        Assert.Null(Hero.buffSystem.GetSpecifiedBuff(other));
    }

    [Fact]
    public void Two_orders_that_call_each_other_take_turns()
    {
        var (there, back) = (Buff("执行移动命令", "bForever=True isBasedOnSelf=True"), Buff("执行移动命令", "bForever=True isBasedOnSelf=True"));
        BeginWithBuffs();
        foreach (var (order, next) in new[] { (there, back), (back, there) })
            Partner.Factory<BuffFactory>().GetCA<BuffCommandCA>(order)!.buffId = new() { id = next };
        var turns = 0;
        Events.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, _ => turns++);
        Give(there, Hero);
        Step(10);
        Assert.InRange(turns, 2, 11);
    }

    [Fact]
    public void Ended_buffs_stay_for_one_frame_more()
    {
        var buff = Buff("设置周期buff属性", "durationFrame=0 level=3 levelMax=3");
        BeginWithBuffs();
        var held = Lay(buff, Hero);
        Assert.NotNull(Hero.buffSystem.GetSpecialLink("DotSourceUp"));
        StepBuffs(Hero);
        Assert.True(held.IsEnd);
        Assert.Same(held, Hero.buffSystem.GetSpecifiedBuff(buff));
        Assert.Equal(0, Hero.Dispel(buff, 1, true));
        StepBuffs(Hero);
        Assert.Null(Hero.buffSystem.GetSpecifiedBuff(buff));
        Assert.Null(Hero.buffSystem.GetSpecialLink("DotSourceUp"));
        Assert.True(held.isRecycled);
    }

    [Fact]
    public void The_history_keeps_the_last_hundred()
    {
        BeginWithBuffs();
        Give(Mark, Hero);
        var first = Hero.buffSystem.history.Current.sid;
        for (var time = 0; time < 100; time++)
            Give(Hit, Hero, Foe);
        var last = Hero.buffSystem.history.Current;
        Assert.Equal((first + 100, Hit, 0, -One), (last.sid, last.buffId, last.buffTime, last.afterHp_SN - last.beforeHp_SN));
        Assert.Equal(Hit, Hero.buffSystem.history[0].buffId);
    }

    [Fact]
    public void What_follows_from_a_dispel_cannot_dispel_again()
    {
        var all = Buff("驱散所有可驱散buff");
        var shell = Buff("持续效果", "bForever=True level=2 levelMax=2", Rows("dispelEffectList", $"targetType=Target buffId={all}", $"targetType=Target buffId={Lasting + 3}"));
        Assert.Equal(Lasting + 3, Mark);
        BeginWithBuffs();
        Assert.Equal(2, Lay(shell, Hero).Dispel(9, true));
        Assert.Equal(1, Marks(Hero));
        StepBuffs(Hero);
        Assert.Equal(0, Hero.buffSystem.GetBuffLevel(shell));
    }
}
