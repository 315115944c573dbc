namespace Game.Tests.battle;

/// <summary>What a character is worth with its levels, talents and equipment.</summary>
public sealed class CharacterTests : UnitTest
{
    private const int Somebody = 10000960;
    private const int Growth = 12000960;
    private const int Breakthrough = 12100960;
    private const int Talent = 12800960;
    private const int Piece = 11800960;
    private const int Set = 12400960;
    private const int OfTwo = 12300960;
    private const int OfThree = 12300961;
    private const int Rolled = 12300962;

    [Theory]
    [InlineData(1, 0, 0, 1000, "a first level adds nothing")]
    [InlineData(0, 0, 0, 1000, "nor does one below it")]
    [InlineData(10, 5, 0, 1110, "trust counts half")]
    [InlineData(1, 0, 1, 1007, "one talent")]
    [InlineData(1, 0, 9, 1014, "more than there are")]
    public void Levels_trust_and_talents_add_attack(int lv, int trustLv, int velocrestLv, int attack, string why)
    {
        BeginWithSomebody();
        var numbers = Of(new() { id = Somebody, lv = lv, trustLv = trustLv, velocrestLv = velocrestLv, awakeLv = 1 });
        Assert.True(attack * 10000L == numbers.GetValueSN("Atk"), $"{why}: {numbers.GetValueSN("Atk")}");
    }

    [Theory]
    [InlineData(0, 1300)]
    [InlineData(1, 1000)]
    public void A_breakthrough_beyond_the_list_counts_none_of_it(int awakeLv, int attack)
    {
        BeginWithSomebody();
        Assert.Equal(attack * 10000L, Of(new() { id = Somebody, lv = 1, awakeLv = awakeLv }).GetValueSN("Atk"));
    }

    [Fact]
    public void Sets_work_once_for_two_pieces_and_once_more_for_three()
    {
        BeginWithSomebody();
        var worn = new Replay.UnitInfo { id = Somebody, lv = 1, awakeLv = 1, equip1Id = Piece, e1Lv = 1 };
        Assert.Equal((1100, 0), Worth(worn));
        worn = worn with { equip2Id = Piece, e2Lv = 3 };
        Assert.Equal((1100 + 100 + 2 * 10 + 50, 0), Worth(worn));
        // A rolled number of a piece comes on top.
        worn = worn with { equip3Id = Piece, e3Lv = 1, e3s1Id = Rolled, e3s1NumSN = 330000 };
        Assert.Equal((1100 + 100 + 2 * 10 + 100 + 50 + 33, 2000), Worth(worn));

        static (int, int) Worth(Replay.UnitInfo unit) => Of(unit) is var numbers ? ((int)(numbers.GetValueSN("Atk") / 10000), (int)numbers.GetValueSN("Cri")) : default;
    }

    [Fact]
    public void Scripts_get_all_numbers_in_one_line()
    {
        BeginWithSomebody();
        var method = typeof(DataManager).GetMethod(nameof(DataManager.GetUnitBaseAttributeLua))!;
        var arguments = method.GetParameters().Select(parameter => Convert.ChangeType(0, parameter.ParameterType)).ToArray();
        (arguments[0], arguments[4], arguments[5]) = (Somebody, 1, 1);
        var text = (string)method.Invoke(DataManager.Current, arguments)!;
        var fields = text.Split('#');
        Assert.Equal(21, fields.Length);
        Assert.Equal("10000000", fields[2]);
        Assert.All(fields[9..18], field => Assert.Equal("0", field));
    }

    [Fact]
    public void A_fighter_brings_the_same_numbers_into_battle()
    {
        BeginWithSomebody();
        var info = new Replay.UnitInfo { id = Somebody, lv = 10, awakeLv = 1, equip1Id = Piece, e1Lv = 1 };
        var player = (Player)Place(0, id: Somebody);
        player.InitPlayer(info);
        foreach (var attribute in new[] { "Atk", "HpMax", "Def", "Cri" })
            Assert.Equal(Of(info).GetValueSN(attribute), player.property.GetValueSN(attribute));
        Assert.Equal(player.property.GetValueSN("HpMax"), player.property.GetValueSN("CurrentHp"));
    }

    private static Property Of(Replay.UnitInfo unit) => DataManager.Current.BaseAttributesOf(unit);

    private void BeginWithSomebody()
    {
        static string Gives(string attribute, long valueSN) => $"<attributeList><_item><attributeType>{attribute}</attributeType><numType>Number</numType><num_SN>{valueSN}</num_SN></_item></attributeList>";
        static string Skill(string attribute, long valueSN) => $"<attributeList><_item><attributeType>{attribute}</attributeType><numberType>Number</numberType><value_SN>{valueSN}</value_SN></_item></attributeList>";
        // The rules of battles name the foes' growth.
        WriteConfig("GrowthFactory", $"<item id='12000020' idCN='foes'><mod>基础属性倍率</mod></item><item id='{Growth}' idCN='growth'><mod>基础成长</mod><gAtk_SN>100000</gAtk_SN><gHp_SN>200000</gHp_SN></item>");
        WriteConfig("BreakthroughFactory", $"<item id='{Breakthrough}' idCN='breakthrough'><mod>基础突破</mod>{Gives("Atk", 3000000)}</item>");
        WriteConfig("TalentFactory", $"<item id='{Talent}' idCN='talent'><mod>基础天赋</mod>{Gives("Atk", 70000)}</item>");
        WriteConfig("EquipmentFactory", $"<item id='{Piece}' idCN='piece'><mod>基础装备</mod><attack_SN>1000000</attack_SN><growthId>{Growth}</growthId><SetId>{Set}</SetId></item>");
        WriteConfig("EquipmentSetFactory", $"<item id='{Set}' idCN='set'><mod>基础套装效果</mod><set2SkillId>{OfTwo}</set2SkillId><set3SkillId>{OfThree}</set3SkillId></item>");
        WriteConfig("SkillFactory",
            $"<item id='{OfTwo}' idCN='two'><mod>随机属性技能</mod><isBaseAttr>False</isBaseAttr>{Skill("Atk", 500000)}</item><item id='{OfThree}' idCN='three'><mod>随机属性技能</mod><isBaseAttr>False</isBaseAttr>{Skill("Cri", 2000)}</item>" +
            $"<item id='{Rolled}' idCN='rolled'><mod>随机属性技能</mod><isBaseAttr>True</isBaseAttr>{Skill("Atk", 10000)}</item>");
        BeginFight(
            $"<item id='{Somebody}' idCN='somebody'><mod>玩家角色</mod><controllerId>10300900</controllerId><atk_SN>10000000</atk_SN><hp_SN>20000000</hp_SN><growthId>{Growth}</growthId>" +
            $"<breakthroughList><_item><breakthroughId>{Breakthrough}</breakthroughId></_item></breakthroughList>" +
            $"<talentList><_item><talentId>{Talent}</talentId></_item><_item><talentId>{Talent}</talentId></_item></talentList>" +
            $"<actionStandID>{Stand}</actionStandID><actionMoveID>{Walk}</actionMoveID></item>");
    }
}
