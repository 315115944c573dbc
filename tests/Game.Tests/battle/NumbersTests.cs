namespace Game.Tests.battle;

/// <summary>The numbers behind every hit: formulas, and the copy of the sender's properties.</summary>
public sealed class NumbersTests : BattleTest
{
    private const long One = 10000;

    private readonly SnapshotFactory factory;
    private readonly Unit target;

    public NumbersTests()
    {
        WriteLevel(delays: [0]);
        Begin();
        factory = Partner.Factory<SnapshotFactory>();
        target = Partner.Manager<UnitManager>().CreateUnit(10000102, Enum_Unit.Side.Team2, 0, 0, 0, -1);
        Set("Def", 100 * One);
    }

    [Theory]
    [InlineData("Physic", 100, 0, false, 100)]
    [InlineData("Physic", 120, 0, false, 122)]
    [InlineData("Physic", 120, 0, true, 120)]
    [InlineData("Magic", 120, 30, false, 92)]
    [InlineData("Fire", 120, 200, false, 1)]
    [InlineData("Real", 120, 200, false, 120)]
    [InlineData("Heal", 120, 0, false, -120)]
    [InlineData("Love", 120, 0, false, 0)]
    public void A_hit_follows_from_attack_defence_and_block(string type, int atk, int block, bool isStraight, int expected) =>
        Assert.Equal(expected * One, Hit(type, atk, block, isStraight));

    [Fact]
    public void Each_kind_of_damage_and_heal_has_changes_of_its_own()
    {
        var snapshot = OfUnit();
        snapshot.AddAttributeBase(5000, "MakeDamageUpFreeze", "Number");
        snapshot.AddAttributeBase(15000, "MakeHealMultiplier", "Multiplier");
        Set("GetDamageDownFreeze", 2000);
        Set("GetHealDown", 20000);
        Assert.Equal(120 * One, Hit("Frozen", 100, 0, true, snapshot));
        Assert.Equal(100 * One, Hit("Fire", 100, 0, true, snapshot));
        Assert.Equal(0, Hit("Heal", 100, 0, true, snapshot));
        Assert.Equal(-100 * One, Hit("Recover", 100, 0, true, snapshot));
        Assert.Equal(One, Formula.CountShield(1, One, snapshot));
    }

    [Theory]
    [InlineData("Physic", true, false, 90)]
    [InlineData("Physic", false, true, 100)]
    [InlineData("Physic", true, true, 150)]
    [InlineData("Magic", false, true, 60)]
    [InlineData("Real", true, true, 100)]
    [InlineData("Heal", true, true, -100)]
    public void A_critical_hit_takes_more_and_one_kind_of_reduction_can_be_passed_by(string type, bool isCrit, bool isIgnored, int expected)
    {
        var snapshot = OfUnit();
        snapshot.AddAttributeBase(5000, "CriDamage", "Number");
        Set("GetDamageDownPhysic", 4000);
        Set(type == "Magic" ? "GetDamageDown" : "GetDamageDownMagic", 4000);
        Assert.Equal(expected * One, Formula.CountDamageSN(type, 100 * One, One, isCrit, snapshot, target, 0, 1000 * One, true, isIgnored));
    }

    [Fact]
    public void Time_and_attack_speed_become_frames()
    {
        Assert.Equal([1, 30, 60], [Formula.TimeToFrame(0), Formula.TimeToFrame(0.5f), Formula.TimeToFrame(1)]);
        Assert.Equal([0.0166, 1.0019], [Formula.FrameToTime(1), Formula.FrameToTime(60)]);
        Assert.Equal([12000, 120, 60, 60], [Formula.CountAtkSpeedInterval(0), Formula.CountAtkSpeedInterval(100 * One), Formula.CountAtkSpeedInterval(200 * One), Formula.CountAtkSpeedInterval(900 * One)]);
    }

    [Fact]
    public void Effects_start_from_numbers_of_either_side()
    {
        var snapshot = factory.NewSnapshot();
        snapshot.SetAttributeBase(80 * One, "Atk", "Number");
        Set("Atk", 30 * One);
        snapshot.SetTarget(0, 0, 0, target, [target, target], 2);
        Assert.Equal([40 * One, 30 * One, One, 5000, 0, 5000], new[] { "Atk", "TargetAtk", "TargetNum", "FixedValue", "LostHP", "TargetLevel" }
            .Select(source => Formula.GetValueSNBySource(source, 5000, snapshot, false, target, null)));
    }

    [Fact]
    public void What_actions_share_lives_until_the_last_one_lets_go()
    {
        var data = factory.NewActionData();
        var first = factory.NewSnapshot();
        first.actionData = data;
        first.actionData = data;
        first.SetAttributeBase(30000, "A", "Number", true);
        first.SetAttributeBase(70000, "SpendCost", "Number");
        var second = factory.NewSnapshot();
        second.Clone(first, true);
        first.Recycle();
        Assert.False(data.isRecycled);
        Assert.Equal([30000, 0, 70000, 0, -1], [second.GetSkillParamSN("A"), second.GetValueSN("A", false), second.GetValueSN("SpendCost", false), second.GetSkillParamSN("B"), second.GetSkillParamSN("")]);
        data.ClearSkillParamSN();
        Assert.Equal([0, 70000], [second.GetSkillParamSN("A"), second.GetValueSN("SpendCost", false)]);
        second.Recycle();
        Assert.True(data.isRecycled);
        OEF.Instance.Update();
        Assert.Equal(0, factory.NewActionData().GetValueSN("SpendCost", false));
    }

    [Fact]
    public void A_copy_takes_the_numbers_but_not_what_belongs_to_one_buff()
    {
        var source = OfUnit();
        source.SetAttributeBase(20000, "MakeDamageMultiplier", "Multiplier");
        source.AddAttributeBase(10000, "MakeDamageMultiplier", "Multiplier");
        source.AddAttributeBase(15000, "MakeDamageMultiplier", "Multiplier");
        source.SetTarget(1, 2, 3, target, [target, target, target], 2);
        source.createBulletIndex = 7;
        source.AddAdditionalBuffID(5, 6, 7);
        (source.isDot, source.isAdjustOnlyOne, source.isCrit) = (true, false, true);
        var copy = factory.NewSnapshot();
        copy.Clone(source, true);
        Assert.Equal((30000L, 3, false, true, true), (copy.GetValueSN("MakeDamageMultiplier", false), copy.targetList.Count, copy.isDot, copy.isAdjustOnlyOne, copy.isCrit));
        copy.RemoveAdditionalBuffID(5, 6, 7);
        Assert.Equal((0, 1, 1), (copy.additionalBuffIDs.Count, source.additionalBuffIDs.Count, source.GetCreateBulletIndex()));
    }

    private Snapshot OfUnit()
    {
        target.property.handleSnapshot();
        var snapshot = factory.NewSnapshot();
        snapshot.Clone(target.property.snapshot, true);
        return snapshot;
    }

    private void Set(string attribute, long valueSN) => target.property.SetAttributeBase(valueSN, attribute, "Number");

    private long Hit(string type, int atk, int block, bool isStraight, Snapshot? snapshot = null) =>
        Formula.CountDamageSN(type, atk * One, One, false, snapshot ?? OfUnit(), target, block * One, 1000 * One, isStraight, false);
}
