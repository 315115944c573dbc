namespace Game.Tests.battle.buffs;

public sealed class GroupTests : BuffTest
{
    private const int Group = 13000900;

    [Theory]
    [InlineData(2, 5, 0, 3)]
    [InlineData(4, 3, 1, 0)]
    [InlineData(4, 4, 0, 0)]
    public void Opposites_take_levels_from_each_other(int old, int next, int oldLeft, int nextLeft)
    {
        WriteGroup("抵消");
        var (one, other) = (Grouped(old), Grouped(next));
        BeginWithBuffs();
        Give(one, Hero);
        Give(other, Hero);
        Assert.Equal((oldLeft, nextLeft), (Hero.buffSystem.GetBuffLevel(one), Hero.buffSystem.GetBuffLevel(other)));
        StepBuffs(Hero);
        Assert.Equal(oldLeft > 0 ? one : nextLeft > 0 ? other : -1, Hero.buffSystem.GetBuffByBuffType(Group)?.ca.id ?? -1);
        Give(one, Hero);
        Assert.Equal(Math.Min(9, oldLeft > 0 ? oldLeft + old : Math.Max(0, old - nextLeft)), Hero.buffSystem.GetBuffLevel(one));
    }

    [Theory]
    [InlineData("UseNew", "Reset", false, 20)]
    [InlineData("UseNew", "Add", false, 25)]
    [InlineData("NotChange", "Add", true, 25)]
    [InlineData("NotChange", "NotChange", true, 5)]
    public void One_takes_the_others_place(string overlay, string time, bool staysOld, int frames)
    {
        WriteGroup("覆盖", $"<overlayType>{overlay}</overlayType><overlayTimeType>{time}</overlayTimeType>");
        var (one, other) = (Grouped(1, "durationFrame=10"), Grouped(1, "durationFrame=20"));
        BeginWithBuffs();
        Give(one, Hero);
        StepBuffs(Hero, 5);
        Assert.Equal(0, Give(other, Hero));
        var kept = Hero.buffSystem.GetBuffByBuffType(Group)!;
        Assert.Equal((staysOld ? one : other, frames), (kept.ca.id, kept.CurrentFrame));
        StepBuffs(Hero);
        Assert.Null(Hero.buffSystem.GetSpecifiedBuff(staysOld ? other : one));
    }

    [Theory]
    [InlineData("UseNew", 300, 200, 500)]
    [InlineData("NotChange", 300, 200, 500)]
    [InlineData("UseNew", 300, -300, 0)]
    [InlineData("NotChange", 300, -300, 0)]
    public void The_one_that_stays_can_have_both_amounts(string overlay, long old, long next, long sum)
    {
        WriteGroup("覆盖", $"<overlayType>{overlay}</overlayType><isAddValue>True</isAddValue>");
        BeginWithBuffs();
        Hero.AddBuff(MakeAmount(1, old, group: Group));
        Hero.AddBuff(MakeAmount(2, next, group: Group));
        StepBuffs(Hero);
        Assert.Equal(sum, (Hero.buffSystem.GetBuffByBuffType(Group) as BuffSustainWithValue)?.seValue_SN ?? 0);
    }

    [Fact]
    public void A_bar_that_takes_anothers_place_is_shown_and_leaves_nothing()
    {
        WriteGroup("覆盖");
        var bar = Buff("硬直", $"bForever=True source=FixedValue buffTypeFO={Group}", Rows("attributeChangeList", "attributeType=Luck value_SN=50000"));
        BeginWithBuffs();
        var luckSN = Foe.property.GetValueSN("Luck");
        Give(bar, Foe);
        Give(bar, Foe);
        StepBuffs(Foe);
        Assert.Equal(One, Foe.property.GetSteakBarPercentSN());
        Foe.property.energyBuff!.AddSEValueSN(-One);
        Assert.Equal(luckSN, Foe.property.GetValueSN("Luck"));
    }

    [Fact]
    public void Some_groups_let_all_be()
    {
        WriteGroup("同时存在");
        var buff = Grouped(1);
        BeginWithBuffs();
        Give(buff, Hero);
        Give(buff, Hero);
        Assert.Equal(2, Hero.buffSystem.GetBuffLink().count);
        Assert.Null(Hero.buffSystem.GetBuffByBuffType(Group));
    }

    private void WriteGroup(string kind, string more = "") => WriteConfig("BuffTypeFactory", $"<item id='{Group}' idCN='group'><mod>{kind}</mod>{more}</item>");

    private int Grouped(int level, string values = "bForever=True") => Buff("持续效果", $"{values} level={level} levelMax=9 buffTypeFO={Group}");
}
