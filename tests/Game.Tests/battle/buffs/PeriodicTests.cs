namespace Game.Tests.battle.buffs;

public sealed class PeriodicTests : BuffTest
{
    [Theory]
    [InlineData("firstFrame=-1 intervalFrame=30 durationFrame=90", new[] { 30, 60, 90 })]
    [InlineData("firstFrame=-1 intervalFrame=30 durationFrame=89", new[] { 30, 60, 90 })]
    [InlineData("firstFrame=12 intervalFrame=15 durationFrame=50", new[] { 12, 27, 42 })]
    [InlineData("intervalFrame=0 durationFrame=2", new[] { 1, 2, 3 })]
    public void A_periodic_buff_acts_at_its_pace(string values, int[] frames) => Assert.Equal(frames, Watch("周期效果", values, "dotEffectList"));

    [Theory]
    [InlineData("skillParamSN=30000 loopFrame=10 isFirst=True", new[] { 1, 11, 21 })]
    [InlineData("skillParamSN=30000 loopFrame=10 isFirst=False", new[] { 10, 20, 30 })]
    [InlineData("skillParamSN=0 loopFrame=10", new int[0])]
    public void A_loop_acts_so_many_times(string values, int[] frames) => Assert.Equal(frames, Watch("循环", $"{values} buffId={Mark}", null));

    [Fact]
    public void What_is_left_of_a_periodic_buff_comes_faster()
    {
        var dot = Buff("周期效果", "intervalFrame=15 durationFrame=45", Rows("dotEffectList", $"targetType=Target buffId={Mark}"));
        var fast = Buff("周期效果立即生效", $"durationFrame=100 intarval=1 buffFO={dot}");
        BeginWithBuffs();
        var held = (BuffDot)Lay(dot, Hero);
        Assert.Equal(3, held.GetTimeLeft());
        Assert.Equal(1, Give(fast, Hero));
        Assert.True(held.IsEnd);
        StepBuffs(Hero, 3);
        Assert.Equal((3, false), (Marks(Hero), Hero.buffSystem.GetSpecifiedBuff(fast)!.IsEnd));
        StepBuffs(Hero);
        Assert.Equal((3, true), (Marks(Hero), Hero.buffSystem.GetSpecifiedBuff(fast)!.IsEnd));
    }

    [Fact]
    public void Periodic_buffs_are_raised_as_they_are_given_and_hurried_once()
    {
        var dot = Buff("周期效果", "intervalFrame=30 bForever=True", Rows("dotEffectList", $"targetType=Target buffId={Mark}"));
        var raise = Buff("设置周期buff属性", $"bForever=True attributeType=Atk numberType=Number number_SN=70000 dotBuffId={dot}");
        var hurry = Buff("调整Dot生效间隔", $"buff={dot} frameSN=50000");
        BeginWithBuffs();
        Values.SetAttributeBase(One, "Atk", "Number");
        Give(raise, Hero);
        var held = Lay(dot, Foe);
        Assert.Equal((8 * One, One), (held.snapshot!.GetValueSN("Atk", false), ((BuffSustain)Make(dot, Foe, Foe)).snapshot!.GetValueSN("Atk", false)));
        Give(dot, Foe);
        Assert.Equal(8 * One, held.snapshot!.GetValueSN("Atk", false));
        StepBuffs(Foe, 20);
        Give(hurry, Foe);
        StepBuffs(Foe);
        Assert.Equal(1, Marks(Foe));
        StepBuffs(Foe, 29);
        Assert.Equal(1, Marks(Foe));
        StepBuffs(Foe);
        Assert.Equal(2, Marks(Foe));
    }

    // The frames in which the mark is given.
    private List<int> Watch(string kind, string values, string? list)
    {
        var buff = Buff(kind, values, list is null ? "" : Rows(list, $"targetType=Target buffId={Mark}"));
        BeginWithBuffs();
        Give(buff, Hero);
        var frames = new List<int>();
        for (var frame = 1; frame <= 100; frame++)
        {
            var before = Marks(Hero);
            StepBuffs(Hero);
            if (Marks(Hero) > before)
                frames.Add(frame);
        }
        return frames;
    }
}
