namespace Game.Tests.battle;

public sealed class SkillTextTests : CardTest
{
    private const string Texts =
        "<description>#r, #r\\n#r</description><detailDescription>#r #r #r</detailDescription>" +
        "<desParamList><_item><param>A</param><isPercent>True</isPercent></_item><_item><param>Null</param></_item><_item><param>T</param></_item></desParamList>" +
        "<skillParamList><_item><skillRateA_SN>15000</skillRateA_SN><skillRateT_SN>30000</skillRateT_SN></_item><_item><skillRateA_SN>15550</skillRateA_SN><skillRateT_SN>-5000</skillRateT_SN></_item></skillParamList>";

    [Fact]
    public void Texts_carry_the_numbers_of_a_skill_and_its_owner()
    {
        Write(Tool, moreSkill: Texts);
        BeginCards();
        var skills = Partner.Factory<SkillFactory>();
        Assert.Equal("150%, 0\n3", skills.GetSkillDes(Tool, Owner.property));
        Owner.property.AddSkillParamSN(-1, "A", 1000);
        Assert.Equal("160%, 0\n3", Draw(Tool).GetCardDes());
        Assert.Equal("0%, 0\n0", skills.GetSkillDes(Tool, (Dictionary<string, long>?)null));
        Assert.Equal("155.5% 1.56 -0.5", skills.GetSkillDetailDes(Tool, 2));
        Assert.Equal("未配置3级的技能系数", skills.GetSkillDetailDes(Tool, 3));
    }

    [Theory]
    [InlineData("Atk", "Number", 125000, "攻击+12")]
    [InlineData("Cri", "Number", 1500, "暴击+15%")]
    [InlineData("HpMax", "Percent", 1550, "最大生命值+15%\n防御+3")]
    [InlineData("Energy", "Number", 20000, "2")]
    [InlineData("Atk", "Number", 0, "")]
    public void Attributes_are_written_one_behind_the_other(string attribute, string kind, long valueSN, string text)
    {
        var second = kind == "Percent" ? "<attributeType2>Def</attributeType2><numberType2>Number</numberType2><value2_SN>30000</value2_SN>" : "";
        Write(Tool, moreSkill:
            $"<attributeList><_item><attributeType>{attribute}</attributeType><numberType>{kind}</numberType><value_SN>{valueSN}</value_SN>{second}</_item></attributeList>");
        BeginCards();
        Assert.Equal(text, Partner.Factory<SkillFactory>().GetSkillLvupDetail(Tool, 1));
        Assert.Equal("未配置2级的属性", Partner.Factory<SkillFactory>().GetSkillAttribute(Tool, 2));
    }
}
