namespace Game.Tests.hud;

public sealed class InfoTests : HudTest
{
    private static BattleInfoManager Info => Partner.Manager<BattleInfoManager>();

    [Theory]
    [InlineData(1, "Physic", false, false, 1, 1, "我方受伤")]
    [InlineData(1, "Physic", false, true, 1, 1, "我方重伤")]
    [InlineData(2, "Fire", false, false, 1, 1, "对敌普攻")]
    [InlineData(2, "Fire", false, true, 1, 1, "对敌技能")]
    [InlineData(2, "Fire", false, false, 5, 2, "对敌重击")]
    [InlineData(2, "Fire", true, false, 5, 2, "对敌普攻")]
    [InlineData(2, "Fire", false, false, 5, 0, "对敌普攻")]
    [InlineData(2, "Real", false, false, 5, 1, "对敌技能")]
    [InlineData(2, "Recover", false, false, 1, 1, "治疗")]
    [InlineData(2, "Love", false, false, 1, 1, null)]
    public void A_hit_has_the_number_of_its_side_kind_and_strength(int side, string type, bool isEnv, bool isSkill, int damage, int atk, string? style) =>
        Assert.Equal(style, Info.CreateNumber((Enum_Unit.Side)side, isEnv, type, isSkill, true, damage * 10000L, atk * 10000L)?.ca.idCN);

    [Fact]
    public void Only_what_was_absorbed_or_immune_has_words_for_a_moment()
    {
        OEF.Instance.isSysPause = true;
        Assert.Equal([null, null, null, null, "免疫", "吸收", null, null, null, null, "免疫", "吸收"], Enumerable.Range(0, 12).Select(type => Info.CreateText(type)?.ca.idCN));
        GameLoop.RunFor(2);
        Assert.DoesNotContain(Hud.battleInfoAreaNA!.Children, static word => word.ActiveSelf);
    }

    [Fact]
    public void Digits_stand_side_by_side_and_go_when_their_time_is_over()
    {
        OEF.Instance.isSysPause = true;
        var number = Info.CreateNumber(90100001)!;
        number.SetNumber(105);
        var digits = Hud.battleInfoAreaNA!.Children[^1].GetAllBelow<SpriteRenderer>();
        // 40 pixels wide, and 9 closer together.
        Assert.Equal([0, 0.31f, 0.62f], digits.Select(digit => MathF.Round(digit.Owner.LocalPosition.x, 3)));
        Assert.Equal(["米色/1", "米色/0", "米色/5"], digits.Select(digit => digit.Name));
        // 0.7 seconds are 41 whole frames, also while the battle stands still.
        Step(41);
        Assert.False(number.isRecycled);
        Step(1);
        Assert.True(number.isRecycled);
        Info.CreateNumber(90100001)!.SetNumber(7);
        Assert.Single(Hud.battleInfoAreaNA!.Children[^1].GetAllBelow<SpriteRenderer>(), static digit => digit.Owner.ActiveSelf);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Whoever_stands_at_an_edge_has_his_numbers_inside_the_picture(int edge)
    {
        var camera = Camera.Main!;
        var place = camera.ScreenToWorld(new(edge * Screen.Width, Screen.Height / 2f, camera.WorldToScreen(new(0, 0, -5)).z));
        for (var hit = 0; hit < 10; hit++)
        {
            var number = Info.CreateNumber(90100001)!;
            number.SetNumber(10520);
            number.SetPositionSN(SafeMath.FloatToSafeNumber(place.x), SafeMath.FloatToSafeNumber(place.y), 0);
            var digits = Hud.battleInfoAreaNA!.Children[^1].GetAllBelow<SpriteRenderer>();
            Assert.All(digits, digit => Assert.InRange(camera.WorldToScreen(digit.Owner.Position).x, 0, Screen.Width));
        }
    }

    [Fact]
    public void Names_and_numbers_keep_off_bars_and_off_each_other()
    {
        const int Shared = 12600101;
        var foes = Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2);
        foes.ForEach(foe => foe.view!.AddBattleTagId(Shared));
        for (var frame = 0; frame < 70; frame++)
        {
            Step(1);
            var bars = Hud.hpBarArea!.Children.Select(bar => Seen(bar.Position, 0, bar.LocalScale.x, 0)).ToList();
            var names = Hud.BattleTagArea!.Children.Where(name => name.Active).Select(name => Seen(name.Position, name.Rect!.Width / 200, name.Rect.Width / 200, name.Rect.Height / 200)).ToList();
            Assert.NotEmpty(names);
            Assert.All(names, name => Assert.DoesNotContain(bars, bar => Touch(name, bar)));
            if (frame % 5 != 0)
                continue;
            var number = Info.CreateNumber(90100001)!;
            number.SetNumber(88);
            number.SetPositionSN(foes[0].x_SN, foes[0].y_SN + foes[0].yOffset_SN, 0);
            var digits = Hud.battleInfoAreaNA!.Children[^1].GetAllBelow<SpriteRenderer>().Select(digit => Seen(digit.Owner.Position, 0.1f, 0.1f, 0.15f));
            Assert.All(digits, digit => Assert.DoesNotContain(bars.Concat(names), sign => Touch(digit, sign)));
            number.Recycle();
        }

        static Rect Seen(Vector3 place, float left, float right, float up) => Rect.FromCorners(OnScreen(place + new Vector3(-left, -up, 0)), OnScreen(place + new Vector3(right, up, 0)));

        static Vector2 OnScreen(Vector3 place) => Camera.Main!.WorldToScreen(place) is var seen ? new(seen.x, seen.y) : default;
    }

    [Fact]
    public void Numbers_of_one_moment_keep_apart()
    {
        var foe = Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2)[0];
        var places = new List<Rect>();
        for (var hit = 0; hit < 6; hit++)
        {
            var number = Info.CreateNumber(90100001)!;
            number.SetNumber(115);
            number.SetPositionSN(foe.x_SN, foe.y_SN + foe.yOffset_SN, 0);
            Assert.DoesNotContain(places, place => Touch(place, number.Room));
            places.Add(number.Room);
        }
    }

    [Fact]
    public void A_buffs_name_fades_in_stays_and_fades_with_the_battle()
    {
        var tag = (BattleTag)Partner.Factory<BattleInfoFactory>().Produce("效果标签")!;
        tag.SetParent(Hud.BattleTagArea);
        var back = Hud.BattleTagArea!.Children[^1].Children[0].Get<Image>()!;
        var seen = new List<float>();
        foreach (var steps in new[] { 10, 10, 40, 10, 10 })
        {
            Step(steps);
            seen.Add(MathF.Round(back.Color.a, 2));
        }
        Assert.Equal([0.5f, 1, 1, 0.5f, 0], seen);
        OEF.Instance.isSysPause = true;
        Step(5);
        Assert.False(tag.isRecycled);
        OEF.Instance.isSysPause = false;
        Step(2);
        Assert.True(tag.isRecycled);
        // The next one may be there at once.
        tag.ca.fadeInFrame = 0;
        Partner.Factory<BattleInfoFactory>().Produce("效果标签");
        Step(1);
        Assert.Equal(1, back.Color.a);
    }

    [Fact]
    public void A_buffs_plate_is_no_wider_than_its_name_needs()
    {
        const int Shared = 12600101, PensDown = 12607101;
        var tag = (BattleTag)Partner.Factory<BattleInfoFactory>().Produce("效果标签")!;
        tag.SetParent(Hud.BattleTagArea);
        var plate = Hud.BattleTagArea!.Children[^1].Rect!;
        var widths = new[] { Shared, PensDown, Shared }.Select(name =>
        {
            tag.SetViewByTagId(name);
            return plate.Width;
        }).ToArray();
        Assert.True(widths[0] < widths[1] && widths[1] < 180, string.Join(", ", widths));
        Assert.Equal(widths[0], widths[2]);
    }

    private static bool Touch(Rect one, Rect other) => one.x < other.Right && other.x < one.Right && one.y < other.Top && other.y < one.Top;
}
