namespace Game.Tests.battle.buffs;

public sealed class RecordTests : BuffTest
{
    [Theory]
    [InlineData("记录数据-数据源", "source=TargetLuck", 30000)]
    [InlineData("记录数据-数据源", "source=TargetLuck isAdditive=True", 100000)]
    [InlineData("记录数据-目标护盾", "", 0)]
    [InlineData("记录数据-所有目标Buff层数之和", "buffFO=10400902", 40000)]
    [InlineData("记录数据-获取指定Buff层数", "buffId=10400902", 20000)]
    [InlineData("记录数据-获取指定Buff层数", "buffId=10400902 targetType=Owner", 70000)]
    [InlineData("记录数据-指定Tag卡牌数量", "isIncludeDeck=True isIncludeHand=True", 0)]
    [InlineData("记录数据-指定Tag单位数量", "targetType=Enemy condition=All radius_SN=50000", 10000)]
    [InlineData("记录数据-卡牌费用", "", 70000)]
    [InlineData("记录数据-指定环境个数", "env=5", 0)]
    public void Numbers_are_noted_for_the_action(string kind, string values, long noted)
    {
        Assert.Equal(10400902, Mark);
        var record = Buff(kind, "tag=N " + values);
        BeginWithBuffs();
        Note("N", 7 * One);
        Foe.property.SetAttributeBase(3 * One, "Luck", "Number");
        Give(Mark, Foe);
        Give(Mark, Foe);
        Values.targetList.AddRange([Foe, Foe]);
        Assert.Equal(0, Give(record, Foe));
        Assert.Equal(noted, Noted("N"));
    }

    [Fact]
    public void What_a_periodic_buff_would_take_is_only_asked()
    {
        var hit = Buff("伤害", "type=Real source=FixedValue skillRateFactorSN=30000");
        var tree = Buff("BUFF树", "", $"<treeRoot><_item><targetType>Target</targetType><buffId>{hit}</buffId></_item>" +
            $"<_item><targetType>Owner</targetType><buffId>{hit}</buffId></_item><_item/><_item><targetType>Target</targetType><buffId>{hit}</buffId></_item><_item/><_item/></treeRoot>");
        var dot = Buff("周期效果", "bForever=True intervalFrame=50",
            Rows("dotEffectList", $"targetType=Target buffId={hit}", $"targetType=Owner buffId={hit}", $"targetType=Target buffId={tree}"));
        var record = Buff("记录数据-周期伤害", $"tag=N buff={dot}");
        BeginWithBuffs();
        var hpSN = Foe.property.GetValueSN("CurrentHp");
        Give(record, Foe);
        Give(dot, Foe);
        Give(record, Foe);
        Give(record, Foe);
        Assert.Equal((18 * One, hpSN), (Noted("N"), Foe.property.GetValueSN("CurrentHp")));
    }

    [Fact]
    public void Hits_add_up_until_they_are_forgotten()
    {
        var (record, reset) = (Buff("记录受击伤害", "bForever=True"), Buff("清空受击记录"));
        BeginWithBuffs();
        Give(record, Foe);
        Give(Hit, Foe);
        Give(Hit, Foe);
        Assert.Equal(2 * One, Foe.property.GetValueSN("GetHitDmgRecord"));
        Give(reset, Hero, Foe);
        Assert.Equal(0, Foe.property.GetValueSN("GetHitDmgRecord"));
    }

    [Theory]
    [InlineData("A*1.5+2", 65000)]
    [InlineData("3", 30000)]
    [InlineData("AB-A", 10000)]
    [InlineData("A/Nothing", 0)]
    [InlineData("tarLuck*2", 60000)]
    [InlineData("tarA", 0)]
    [InlineData("", 10000)]
    [InlineData(")A", 10000)]
    [InlineData("2*Loss", -40000)]
    [InlineData("2*(1-Loss)", 60000)]
    [InlineData("(A*Loss)", -60000)]
    [InlineData("2*(Loss)", -40000)]
    public void Formulas_are_worked_out(string formula, long valueSN)
    {
        var calculate = Buff("计算自定义数据", $"tag=N{(formula == "" ? "" : " formulaStr=" + formula)}", Rows("customDataList", "customTag=A", "customTag=AB", "customTag=Nothing", "customTag=Loss"));
        BeginWithBuffs();
        Note("A", 3 * One);
        Note("AB", 4 * One);
        Note("Loss", -2 * One);
        Foe.property.SetAttributeBase(3 * One, "Luck", "Number");
        Give(calculate, Foe);
        Assert.Equal(valueSN, Noted("N"));
    }

    [Theory]
    [InlineData("minSN=10000 maxSN=30000 stepSN=10000", 10000, 30000, 3)]
    [InlineData("minSN=10000 maxSN=30000 stepSN=50000", 10000, 10000, 1)]
    [InlineData("minSN=10000 maxSN=30000", 10000, 29998, 100)]
    public void Random_numbers_keep_to_their_range(string values, long least, long most, int kinds)
    {
        var random = Buff("随机自定义数据", "tag=N " + values);
        BeginWithBuffs();
        var drawn = new HashSet<long>();
        for (var time = 0; time < 200; time++)
        {
            Give(random, Foe);
            drawn.Add(Noted("N"));
        }
        Assert.InRange(drawn.Min(), least, least + (kinds > 3 ? 1000 : 0));
        Assert.InRange(drawn.Max(), most - (kinds > 3 ? 1000 : 0), most);
        Assert.True(kinds > 3 ? drawn.Count > kinds : drawn.Count == kinds);
    }
}
