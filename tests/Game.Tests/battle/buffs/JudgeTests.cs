namespace Game.Tests.battle.buffs;

public sealed class JudgeTests : BuffTest
{
    // The hero asks the foe, who has three levels of the mark, half of the hit points and the tag 1.
    [Theory]
    [InlineData("判断属性", "attributeType=Luck judgeType=GreaterAndEqual value_SN=30000", true)]
    [InlineData("判断属性", "attributeType=Luck judgeType=Less value_SN=30000 valueTag=Five", true)]
    [InlineData("判断属性", "attributeType=Luck judgeType=Less value_SN=30000 valueTag=Zero", false)]
    [InlineData("判断自身与目标属性", "ownerAttributeType=Luck targetAttributeType=Luck judgeType=Less", true)]
    [InlineData("判断血量百分比", "judgeType=Equal value_SN=5000", true)]
    [InlineData("判断血量百分比", "judgeType=All value_SN=5000", false)]
    [InlineData("判断层级", "judgeBuffId=10400902 judgeLevel=2 judgeType=Greater", true)]
    [InlineData("判断层级", "judgeBuffId=10400902 judgeLevel=2 judgeType=All", false)]
    [InlineData("判断标签数量", "judgeTagId=1 judgeTagNum=0 judgeType=Greater", true)]
    [InlineData("判断标签数量", "judgeTagId=2 judgeTagNum=1 judgeType=Less", true)]
    [InlineData("判断阵营", "teamType=Enemy", true)]
    [InlineData("判断阵营", "teamType=Neutral", false)]
    [InlineData("判断存活", "", false)]
    [InlineData("判断指定单位存活", "team=Team2 isDead=False", true)]
    [InlineData("判断指定单位存活", "team=Team2 unit=10000900 isDead=True", false)]
    [InlineData("判断指定单位存活", "team=Nobody isDead=False", false)]
    [InlineData("判断暴击", "", true)]
    [InlineData("判断技能", "", false)]
    [InlineData("判断伤害", "damageSource=CustomData customDataTag=Five judgeType=All compareValue_SN=40000", true)]
    [InlineData("判断伤害", "damageSource=TargetLuck judgeType=Equal compareValue_SN=30000", true)]
    [InlineData("判断伤害类型", "damageType=Fire", true)]
    [InlineData("判断单位数量", "targetType=Enemy condition=All radius_SN=50000 judgeCondition=Equal count=2", true)]
    [InlineData("判断单位数量", "targetType=EnemyExceptSelf condition=All radius_SN=50000 judgeCondition=Equal count=1", true)]
    [InlineData("判断单位数量", "targetType=Enemy condition=All radius_SN=0 judgeCondition=Less count=1", true)]
    [InlineData("判断单位数量", "targetType=Enemy condition=All radius_SN=50000 filterBuffFO=10400902 filterBuffJudgeType=Equal filterBuffLevel=3 judgeCondition=Equal count=1", true)]
    [InlineData("判断目标有可驱散负面buff", "", false)]
    [InlineData("判断当前动作", "actionId=10100900", true)]
    [InlineData("判断当前费用", "judgeType=Equal compareValue_SN=20000", true)]
    [InlineData("判断小队buff层级", "buff=10400902 judgeType=Less level=1", true)]
    [InlineData("判断回费速率", "judgeType=All", true)]
    [InlineData("判断回费速率", "judgeType=Equal compareWithTeamData=True", true)]
    [InlineData("判断职业", "jobId=1", false)]
    [InlineData("判断天气", "weather=-1", true)]
    public void Questions_about_a_foe(string kind, string values, bool isMet)
    {
        Assert.Equal(10400902, Mark);
        var question = Buff(kind, values);
        BeginWithBuffs();
        Place(4, Enum_Unit.Side.Team2);
        Foe.ca.tagList = [new() { tagId = new() { id = 1 } }];
        Foe.property.SetAttributeBase(3 * One, "Luck", "Number");
        Foe.property.SetAttributeBase(250 * One, "CurrentHp", "Number");
        for (var time = 0; time < 3; time++)
            Give(Mark, Foe);
        Battle.GetTeamData(2)!.AddCost(27000 - Battle.GetTeamData(2)!.Cost_SN, true, false);
        Note("Five", 5 * One);
        (Values.isCrit, Values.damageType) = (true, "Fire");
        Assert.Equal(isMet ? 1 : 2, Give(question, Foe));
    }

    [Theory]
    [InlineData("判断卡牌标签", "judgeType=And", true)]
    [InlineData("判断卡牌费用", "condition=Greater target_Cost_SN=10000", true)]
    [InlineData("判断卡牌费用", "condition=Less target_Cost_SN=10000", false)]
    [InlineData("判断卡牌费用", "condition=Max", true)]
    [InlineData("判断卡牌颜色", "isSameColor=True", true)]
    [InlineData("判断卡牌颜色", "isSameColor=False", false)]
    [InlineData("判断卡牌当前充能数", "compareType=Equal", false)]
    [InlineData("判断卡牌拥有数量", "judgeType=Less cardNum=1", true)]
    [InlineData("判断卡牌拥有数量", "isIncludeDeck=True isIncludeHand=True isIncludeGrave=True judgeType=Equal cardNum=7", true)]
    [InlineData("判断卡牌拥有数量", "isIncludeDeck=True judgeType=All cardNum=0", false)]
    [InlineData("判断指定Tag卡牌数量", "isIncludeHand=True judgeType=All cardNum=0", true)]
    public void Questions_about_a_card(string kind, string values, bool isMet)
    {
        var question = Buff(kind, values);
        BeginWithBuffs();
        var card = Draw(Blow);
        Values.SetTargetCard(card.card, -1);
        Assert.Equal(isMet ? 1 : 2, Give(question, card));
    }

    [Fact]
    public void Luck_grows_until_it_comes_true()
    {
        var question = Buff("判断概率", "judgeRate_SN=1000");
        BeginWithBuffs();
        var met = Enumerable.Range(0, 2000).Count(_ => Give(question, Foe) == 1);
        Assert.InRange(met, 150, 260);
    }
}
