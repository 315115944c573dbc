namespace Game.Tests.battle;

public sealed class PropertyTests : UnitTest
{
    private Property Numbers()
    {
        BeginFight();
        var numbers = new Property();
        foreach (var name in Enum.GetNames<Enum_Unit.AttributeType>())
            numbers.AddType(name);
        numbers.InitParams();
        return numbers;
    }

    [Fact]
    public void A_value_takes_percents_and_factors_in_turn_and_stays_in_its_bounds()
    {
        var numbers = Numbers();
        numbers.SetAttributeBase(1000000, "Atk", "Number");
        // Patches call it by name, and may give a number as a double.
        as3.FRef.CallPropertyTypeConvert(numbers, nameof(Property.AddAttributeBase), [5000.0, "Atk", "Percent"]);
        numbers.AddAttributeBase(2000, "Atk", "PercentDown");
        Assert.Equal(1200000, numbers.GetValueSN("Atk"));
        numbers.AddAttributeBase(10000, "Atk", "PercentDown");
        Assert.Equal(10000, numbers.GetValueSN("Atk"));
        numbers.AddAttributeBase(-10000, "Atk", "PercentDown");
        numbers.AddAttributeBase(15000, "Atk", "Multiplier");
        numbers.AddAttributeTimes(15000, "Atk", "Multiplier", -1);
        Assert.Equal(9999, numbers.propertyDic["Atk"].baseMultiplier_SN);
        // A fresh attribute reads 0 until it is first changed.
        Assert.Equal(0, numbers.GetValueSN("HpMax"));
        foreach (var (name, value, expected) in new[] { ("Energy", 2000000L, 1000000L), ("BodyScale", 1, 5000), ("BodyScale", 99999, 15000), ("Def", -5, 0), ("HpMax", -5, 10000), ("None", 5, 0) })
        {
            numbers.SetAttributeBase(value, name, "Number");
            Assert.Equal(expected, numbers.GetValueSN(name));
        }
    }

    [Fact]
    public void Other_attributes_fold_percents_into_the_number_and_multipliers_multiply()
    {
        var numbers = Numbers();
        numbers.AddAttributeBase(500, "Cri", "Percent");
        Assert.Equal((500, 0), (numbers.propertyDic["Cri"].baseNumber_SN, numbers.propertyDic["Cri"].basePercent_SN));
        Assert.Equal([20000, 40000, 40000], new[] { 20000L, 20000, 10000 }.Select(factor =>
        {
            numbers.AddAttributeBase(factor, "GetDamageMultiplier", "Number");
            return numbers.GetValueSN("GetDamageMultiplier");
        }));
    }

    [Fact]
    public void More_hit_points_keep_the_share_that_is_left()
    {
        var numbers = Numbers();
        numbers.SetAttributeBase(1000000, "HpMax", "Number");
        numbers.SetAttributeBase(500000, "CurrentHp", "Number");
        numbers.AddAttributeBase(1000000, "HpMax", "Number");
        Assert.Equal((1000000, 5000, 1000000), (numbers.GetValueSN("CurrentHp"), numbers.GetHpPercentSN(), numbers.GetLoseHP()));
        numbers.SetAttributeBase(9999, "CurrentHp", "Number");
        Assert.Equal(0, numbers.GetHpPercentSN());
        var copy = new Property();
        copy.Clone(numbers);
        Assert.Equal(numbers.propertyDic.Keys, copy.propertyDic.Keys);
        Assert.Equal(2000000, copy.GetValueSN("HpMax"));
    }

    [Fact]
    public void A_skill_brings_its_parameters_once()
    {
        var numbers = Numbers();
        var skill = new SkillBaseCA { id = 7, skillParamList = [new() { skillRateA_SN = 20000, skillRateB_SN = -5 }, new() { skillRateA_SN = 30000 }] };
        numbers.AddSkillParamSN(7, "A", 5000);
        numbers.AddSkillParamSN(skill, 2);
        numbers.AddSkillParamSN(skill, 1);
        Assert.Equal((35000, 0), (numbers.GetSkillParam(7, "A"), numbers.GetSkillParam(7, "B")));
        Assert.Null(numbers.GetSkillParam(-1));
        var beyond = new SkillBaseCA { id = 8, skillParamList = [new() { skillRateA_SN = 1 }] };
        numbers.SetSkillParamSN(beyond, 2);
        Assert.Null(numbers.GetSkillParam(8));
        Assert.Throws<ArgumentOutOfRangeException>(() => numbers.SetSkillParamSN(new SkillBaseCA { id = 9, skillParamList = [new()] }, 0));
    }
}
