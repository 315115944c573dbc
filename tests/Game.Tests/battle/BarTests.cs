namespace Game.Tests.battle;

public sealed class BarTests : GameTest
{
    private const string Small = """
        <Object name="HpBar">
          <HpBar />
          <Object name="Bg"><SpriteRenderer /></Object>
          <Object name="Hp"><Object name="Bar"><SpriteRenderer size="2 1" /></Object><Object name="Tween"><SpriteRenderer /></Object></Object>
          <Object name="Shield"><Object name="Bar"><SpriteRenderer size="2 1" /></Object><Object name="Tween"><SpriteRenderer /></Object></Object>
          <Object name="Energy"><Object name="Bg"><SpriteRenderer /></Object><Object name="Bar"><SpriteRenderer /></Object><Object name="Tween"><SpriteRenderer /></Object></Object>
        </Object>
        """;

    private const string Boss = """
        <Object name="Boss" rect="center 100 20">
          <BossStatus />
          <Object name="Name"><Object name="Text" rect="fill"><Label /></Object></Object>
          <Object name="Hp" rect="fill">
            <Object name="Tween" rect="fill"><Image /></Object>
            <Object name="Bar" rect="left middle 0 0 100 20" pivot="0 0.5"><Image /><Object name="Shield" rect="center 100 20"><Image /></Object><Object name="Origin" rect="center 2 2" /></Object>
          </Object>
          <Object name="Energy" rect="fill"><Object name="Bar" rect="fill"><Image /></Object></Object>
        </Object>
        """;

    [Theory]
    [InlineData(1, 0, false, 1, 0)]
    [InlineData(0, 0, false, 0, 0)]
    [InlineData(0.4f, 0, true, 0.4f, 0)]
    [InlineData(1, 0.25f, true, 0.8f, 0.2f)]
    [InlineData(0.5f, 0.3f, true, 0.5f, 0.3f)]
    public void A_bar_shows_what_is_neither_whole_nor_empty(float hp, float shield, bool isShown, float hpShare, float shieldShare)
    {
        var bar = Make<HpBar>(Small);
        bar.Init();
        bar.SetHpPercent(hp, false, true);
        bar.SetShieldPercent(shield, false, true);
        Assert.Equal(isShown, bar.Owner.Active);
        Assert.Equal(hpShare, Width(bar, "Hp/Bar"), 0.001f);
        Assert.Equal(shieldShare, Width(bar, "Shield/Bar"), 0.001f);
        Assert.Equal(2 * hpShare, bar.Owner.Find("Shield")!.LocalPosition.x, 0.001f);
        bar.SetEnergyActive(true);
        Assert.True(bar.Owner.Active);
    }

    [Fact]
    public void The_pale_bar_follows_within_a_second_whatever_else_changes()
    {
        var bar = Make<HpBar>(Small);
        bar.Init();
        bar.SetEnergyActive(true);
        bar.SetHpPercent(0.5f, false, true);
        bar.SetEnergyPercent(1, false, true);
        GameLoop.RunFor(0.5f);
        bar.SetHpPercent(0.5f, true, false);
        Assert.InRange(Width(bar, "Hp/Tween"), 0.51f, 0.99f);
        bar.SetEnergyPercent(0.5f, false, true);
        GameLoop.RunFor(0.6f);
        Assert.Equal(0.5f, Width(bar, "Hp/Tween"));
        GameLoop.RunFor(0.5f);
        Assert.Equal(0.5f, Width(bar, "Energy/Tween"));
    }

    [Fact]
    public void The_panel_of_a_boss_can_be_asked_for_in_every_frame()
    {
        var panel = Make<BossStatus>(Boss);
        panel.SetActive(false);
        panel.SetName("Tollkeeper");
        var trail = panel.Owner.Find("Hp/Tween")!.Get<Image>()!;
        for (var frame = 0; frame < 80; frame++)
        {
            panel.SetActive(true);
            panel.SetHpPercent(0.25f, true, false);
            GameLoop.RunFor(1 / 60f);
        }
        Assert.Equal(0.25f, trail.FillAmount);
        Assert.Equal(75, panel.Owner.Find("Hp/Bar/Origin")!.LocalPosition.x, 0.001f);
        panel.SetActive(false);
        panel.SetActive(true);
        Assert.Equal(1, trail.FillAmount);
    }

    private static float Width(HpBar bar, string part) => bar.Owner.Find(part)!.LocalScale.x;

    private static T Make<T>(string text) where T : Component
    {
        ComponentTypes.Register(typeof(HpBar).Assembly);
        return Template.Read(text, "bar", (_, _) => null).Instantiate().Get<T>()!;
    }
}
