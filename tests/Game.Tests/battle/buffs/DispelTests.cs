namespace Game.Tests.battle.buffs;

public sealed class DispelTests : BuffTest
{
    private const string TwoLevels = "bForever=True level=2 levelMax=2";

    [Theory]
    // Of two good ones with two levels, a bad one, and one that can't be dispelled, which is bad too.
    [InlineData("驱散所有可驱散buff", "", 6, 0, 0, 0, 2)]
    [InlineData("驱散特殊效果", "targetSpecialType=DotSourceUp dispelTime=3", 3, 0, 1, 2, 2)]
    [InlineData("驱散特殊效果", "targetSpecialType=Stun dispelTime=3", 0, 2, 2, 2, 2)]
    [InlineData("驱散特殊效果", "targetSpecialType=Null dispelTime=9", 2, 2, 2, 0, 2)]
    [InlineData("驱散对应buff", "targetBuffId=10400902 dispelTime=1", 1, 1, 2, 2, 2)]
    [InlineData("驱散对应buff", "targetBuffId=10400905 dispelTime=9", 2, 2, 2, 2, 0)]
    [InlineData("驱散对应buff类型", "targetBuffTypeId=13000900 dispelTime=1", 1, 2, 2, 1, 2)]
    [InlineData("驱散指定效果Buff", "targetEffect=NegativeEffect", 2, 2, 2, 0, 2)]
    [InlineData("驱散指定效果Buff", "targetEffect=NegativeEffect isIncludeCantDispel=True", 4, 2, 2, 0, 0)]
    [InlineData("驱散指定标签buff", "dispelTime=1", 0, 2, 2, 2, 2)]
    [InlineData("驱散指定标签buff", "dispelTime=1 tag=1", 2, 1, 2, 2, 1)]
    [InlineData("驱散指定标签buff", "dispelTime=1 tag=1 isDispelCantDispel=False", 1, 1, 2, 2, 2)]
    [InlineData("驱散指定标签buff", "dispelTime=1 tag=2 judgeType=Wrong", 2, 1, 2, 2, 1)]
    public void A_dispel_finds_its_buffs_and_notes_how_many_levels_went(string kind, string values, int noted, params int[] left)
    {
        WriteConfig("BuffTypeFactory", "<item id='13000900' idCN='group'><mod>覆盖</mod></item>");
        var tagged = Rows("typeTagList", "tagId=1");
        int[] buffs =
        [
            Buff("设置周期buff属性", TwoLevels + " baseEffect=PositiveEffect", tagged), Buff("设置周期buff属性", TwoLevels + " baseEffect=PositiveEffect"),
            Buff("持续效果", TwoLevels + " baseEffect=NegativeEffect buffTypeFO=13000900"),
            Buff("持续效果", TwoLevels + " baseEffect=NegativeEffect cantBeDispelled=True", tagged),
        ];
        var wanted = values.Split(' ').FirstOrDefault(value => value.StartsWith("tag="));
        var dispel = Buff(kind, wanted is null ? values : values.Replace(wanted, ""), wanted is null ? "" : Rows("targetTagIds", wanted.Replace("tag", "tagId")));
        BeginWithBuffs();
        foreach (var buff in buffs)
            Give(buff, Hero);
        Assert.Equal(0, Give(dispel, Hero));
        Assert.Equal(left, buffs.Select(Hero.buffSystem.GetBuffLevel));
        Assert.Equal(noted * One, Values.GetValueSN("DispelLevel", false));
    }
}
