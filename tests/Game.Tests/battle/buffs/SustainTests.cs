namespace Game.Tests.battle.buffs;

public sealed class SustainTests : BuffTest
{
    private static readonly string[] ByLevel =
        ["attributeType=Luck numberType=Number value_SN=30000 level=3", "attributeType=Luck numberType=Number value_SN=10000 level=1"];

    [Fact]
    public void Attributes_follow_a_level_that_changes_again_while_it_is_announced()
    {
        var buff = Buff("持续效果", "bForever=True level=2 levelMax=5 overlayType=NotChange isSameAttribute=True",
            Rows("attributeChangeList", "attributeType=Luck numberType=Number value_SN=10000"));
        BeginWithBuffs();
        Events.AddListener<BuffSustain, int>(Enum_Event.BuffLevelChange, (changed, by) => changed.Dispel(by > 1 ? 1 : 0, true));
        var held = Lay(buff, Hero);
        Assert.Equal((1, One), (held.Level, Hero.property.GetValueSN("Luck")));
        held.AddLevel(3);
        Assert.Equal((3, 3 * One), (held.Level, Hero.property.GetValueSN("Luck")));
    }

    [Theory]
    [InlineData("durationFrame=0", 1)]
    [InlineData("durationFrame=3", 4)]
    [InlineData("durationFrame=3 sourceBase=CustomData customDataTagBase=T", 6)]
    [InlineData("durationFrame=3 sourceBase=CustomData customDataTagBase=Nothing", 4)]
    public void A_buff_ends_in_the_frame_after_its_time(string values, int frames)
    {
        var buff = Buff("持续效果", values, Rows("timeUpEffectList", $"targetType=Owner buffId={Mark}"), Rows("dispelEffectList", $"targetType=Owner buffId={Hit}"));
        BeginWithBuffs();
        Note("T", 5 * One);
        var hpSN = Hero.property.GetValueSN("CurrentHp");
        var held = Lay(buff, Foe);
        StepBuffs(Foe, frames - 1);
        Assert.False(held.IsEnd);
        StepBuffs(Foe);
        Assert.True(held.IsEnd);
        Assert.Equal((1, hpSN), (Marks(Hero), Hero.property.GetValueSN("CurrentHp")));
    }

    [Fact]
    public void After_a_fight_only_what_cant_be_dispelled_stays()
    {
        var (gone, kept) = (Buff("持续效果", "bForever=True"), Buff("持续效果", "bForever=True cantBeDispelled=True"));
        BeginWithBuffs();
        var held = new[] { Lay(gone, Hero), Lay(kept, Hero) };
        Levels.currentLevel!.FightEnd();
        Assert.Equal([true, false], held.Select(static buff => buff.IsEnd));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 0)]
    [InlineData(3, 3)]
    public void Each_level_has_its_own_rows(int level, int luck)
    {
        var buff = Buff("持续效果", $"bForever=True level={level} levelMax=3", Rows("attributeChangeList", ByLevel));
        BeginWithBuffs();
        var held = Lay(buff, Hero);
        Assert.Equal(luck * One, Hero.property.GetValueSN("Luck"));
        held.AddLevel(1 - level);
        Assert.Equal(One, Hero.property.GetValueSN("Luck"));
        held.Dispel(1, true);
        Assert.Equal(0, Hero.property.GetValueSN("Luck"));
    }

    [Fact]
    public void Levels_of_one_kind_add_up_and_tell_it()
    {
        var buff = Buff("持续效果", $"bForever=True level=2 levelTag=L levelMax=5 overlayType=NotChange isSameAttribute=True baseRateTag=B maxLevelBuffId={Mark}",
            Rows("attributeChangeList", "attributeType=Luck numberType=Number value_SN=10000"));
        BeginWithBuffs();
        Note("B", 3 * One);
        var changes = new List<int>();
        Events.AddListener<BuffSustain, int>(Enum_Event.BuffLevelChange, (changed, by) => changes.Add(changed.ca.id == buff ? by : 0));
        var held = Lay(buff, Hero);
        Give(buff, Hero);
        Assert.Equal((4, 12 * One, 0), (held.Level, Hero.property.GetValueSN("Luck"), Marks(Hero)));
        // At the highest level, each further buff still triggers its effects.
        Give(buff, Hero);
        Give(buff, Hero);
        Assert.Equal((5, 15 * One, 2), (held.Level, Hero.property.GetValueSN("Luck"), Marks(Hero)));
        Assert.Equal((2, 3), (held.Dispel(2, true), held.Dispel(9, true)));
        Assert.Equal([2, 2, 1, -2, -3], changes.Where(by => by != 0));
        Assert.True(held.IsEnd);
        Note("L", 4 * One);
        Assert.Equal(4, ((BuffSustain)Make(buff, Hero)).Level);
    }

    [Theory]
    [InlineData("NotChange", "Add", 2, 15, 15)]
    [InlineData("NotChange", "Reset", 2, 10, 10)]
    [InlineData("NotChange", "NotChange", 2, 5, 10)]
    [InlineData("UseNew", "Add", 1, 10, 10)]
    public void A_second_one_joins_the_first(string overlay, string time, int level, int frames, int whole)
    {
        var buff = Buff("持续效果", $"durationFrame=10 levelMax=3 overlayType={overlay} overlayTimeType={time}");
        BeginWithBuffs();
        var held = Lay(buff, Hero);
        StepBuffs(Hero, 5);
        Give(buff, Hero, Foe);
        Assert.Equal((level, frames, whole), (held.Level, held.CurrentFrame, held.lastingFrame));
        Assert.Equal(overlay == "UseNew" ? Foe : Hero, held.owner);
        Assert.Equal(1, Hero.buffSystem.GetBuffLink().count - Marks(Hero));
    }

    [Fact]
    public void Values_of_joined_buffs_are_shared_among_their_levels()
    {
        var buff = Buff("持续效果", "bForever=True level=2 levelMax=3 overlayType=AddSource", Rows("sourceList", "sourceType=Atk"));
        BeginWithBuffs();
        Values.SetAttributeBase(200 * One, "Atk", "Number");
        var held = Lay(buff, Hero);
        Values.SetAttributeBase(90 * One, "Atk", "Number");
        Give(buff, Hero);
        Assert.Equal((3, 190 * One), (held.Level, held.snapshot!.GetValueSN("Atk", false)));
        held.Dispel(1, true);
        Assert.Equal(190 * One - 633333, held.snapshot.GetValueSN("Atk", false));
    }

    [Theory]
    [InlineData("Luck", 30000, 50000)]
    [InlineData("Luck", 30000, 20000)]
    [InlineData("GetHealMultiplier", 0, 5000)]
    public void The_stronger_of_two_attributes_stays(string attribute, long first, long second)
    {
        var buff = Buff("持续效果", "bForever=True overlayType=UseHigher", Rows("attributeChangeList", $"attributeType={attribute} numberType=Number rateTag=R value_SN=0"));
        BeginWithBuffs();
        var before = Hero.property.GetValueSN(attribute);
        Note("R", first);
        var held = Lay(buff, Hero);
        Assert.Equal(first, Hero.property.GetValueSN(attribute));
        Note("R", second);
        Give(buff, Hero, Foe);
        Assert.Equal((Math.Max(first, second), second > first ? Foe : Hero), (Hero.property.GetValueSN(attribute), held.owner));
        held.Dispel(1, true);
        Assert.Equal(before, Hero.property.GetValueSN(attribute));
    }

    [Fact]
    public void A_reused_buff_is_like_a_new_one()
    {
        var buff = Buff("持续效果", "bForever=True levelMax=3", Rows("attributeChangeList", "attributeType=Luck numberType=Number rateTag=R"));
        BeginWithBuffs();
        Note("R", 50000);
        var held = Lay(buff, Hero);
        held.Dispel(1, true);
        StepBuffs(Hero);
        Step(1);
        Note("R", 20000);
        Assert.Same(held, Lay(buff, Hero));
        Assert.Equal((20000, false), (Hero.property.GetValueSN("Luck"), held.IsEnd));
    }

    [Theory]
    [InlineData("NotChange", 500, 800)]
    [InlineData("Cover", 300, 300)]
    [InlineData("UseBigger", 500, 800)]
    [InlineData("UseSmaller", 300, 300)]
    [InlineData("Add", 800, 1100)]
    public void Amounts_of_joined_buffs(string overlay, long left, long most)
    {
        BeginWithBuffs();
        var held = MakeAmount(1, 800, overlay);
        Hero.AddBuff(held);
        held.AddSEValueSN(-300);
        Hero.AddBuff(MakeAmount(1, 300));
        Assert.Equal((left, SafeMath.Division(left, most)), (held.seValue_SN, held.GetSEValuePercentSN()));
        held.AddSEValueSN(1 - left);
        Assert.False(held.IsEnd);
        held.AddSEValueSN(-1);
        Assert.True(held.IsEnd);
    }

    [Theory]
    [InlineData("隐形", "isInvisible")]
    [InlineData("不能被击中", "isCantBeHit")]
    [InlineData("免疫友军", "isImmuneAlly")]
    [InlineData("免疫敌方", "isImmuneEnemy")]
    public void A_flag_stays_up_until_the_last_buff_that_raises_it_is_gone(string kind, string flag)
    {
        var buffs = Enumerable.Range(0, 3).Select(_ => Buff(kind, "bForever=True")).ToArray();
        BeginWithBuffs();
        var held = buffs.Select(id => Lay(id, Hero)).ToArray();
        var raised = typeof(Unit).GetField(flag)!;
        held[0].Dispel(1, true);
        Assert.True((bool)raised.GetValue(Hero)!);
        // Both in one frame.
        held[1].Dispel(1, true);
        held[2].Dispel(1, true);
        Assert.False((bool)raised.GetValue(Hero)!);
    }

    [Fact]
    public void A_skill_loses_what_it_was_given_whatever_the_tag_says_by_then()
    {
        var buff = Buff("修改技能参数", "bForever=True", Rows("skillParamList", "skillId=-1 tag=A valueTag=Y"));
        BeginWithBuffs();
        Note("Y", 3 * One);
        var held = Lay(buff, Hero);
        Assert.Equal(3 * One, Hero.property.GetSkillParam(-1, "A"));
        Note("Y", 5 * One);
        held.Dispel(1, true);
        Assert.Equal(0, Hero.property.GetSkillParam(-1, "A"));
    }

    [Fact]
    public void A_hit_at_the_end_is_as_strong_as_the_buff_was()
    {
        var hit = Buff("伤害", "type=Real source=FixedValue");
        var buff = Buff("持续效果", "bForever=True level=3 levelMax=3 levelTag=Half bDamageWithLevel=True", Rows("dispelEffectList", $"buffId={hit}"));
        BeginWithBuffs();
        Note("Half", One / 2);
        var hpSN = Foe.property.GetValueSN("CurrentHp");
        Lay(buff, Foe).Dispel(3, true);
        Assert.Equal(hpSN - 3 * One, Foe.property.GetValueSN("CurrentHp"));
    }
}
