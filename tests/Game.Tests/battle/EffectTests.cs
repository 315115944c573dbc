namespace Game.Tests.battle;

public sealed class EffectTests : SeenTest
{
    private const int Flash = 11100900;
    private const int Group = 11100901;
    private const int Drops = 11100902;
    private const int Shadow = 11100903;
    private const int Stop = 11100904;
    private const int Figure = 11100905;
    private const int Swing = 11100906;
    private const int Written = 11100907;
    private const int Look = 11100908;
    private const int Blur = 11100909;
    private const int Halo = 11100910;
    private const int Pool = 50000900;

    private static ShakeManager Shakes => Partner.Manager<ShakeManager>();

    [Theory]
    [InlineData("Skel特效", 0, 3)]
    [InlineData("Skel特效", 2, 5)]
    [InlineData("SkelUI特效", 2, 5)]
    public void A_delayed_effect_is_hidden_until_its_time(string kind, int delay, int steps)
    {
        Prepare($"<item id='{Figure}' idCN='figure'><mod>{kind}</mod><totalFrame>2</totalFrame></item>");
        var effect = Make(Figure);
        effect.SetDelayFrame(delay);
        effect.Excute();
        Assert.Equal(delay == 0, IsSeen("figure"));
        Assert.Equal(steps, StepsUntilOver(effect));
        Assert.False(IsSeen("figure"));
        // The reused effect has no state from its first use.
        Assert.Same(effect, Make(Figure));
        effect.Excute();
        Assert.True(IsSeen("figure"));
    }

    [Fact]
    public void An_effect_that_fails_to_start_ends()
    {
        Prepare($"<item id='{Figure}' idCN='figure'><mod>Skel隐形</mod></item>");
        var effect = Make(Figure);
        Assert.Throws<InvalidOperationException>(effect.Excute);
        Step(1);
        Assert.True(effect.isRecycled);
    }

    [Fact]
    public void A_group_repeats_its_effects_and_lasts_as_long_as_they_do()
    {
        Prepare(
            $"<item id='{Figure}' idCN='figure'><mod>Skel特效</mod><totalFrame>3</totalFrame></item>" +
            $"<item id='{Group}' idCN='group'><mod>特效组</mod><delayFrame>2</delayFrame><playTime>3</playTime><effectList>" +
            $"<_item><effectId>{Figure}</effectId><offsetX>1.5</offsetX></_item><_item><effectId>{Figure}</effectId><delayFrame>5</delayFrame><scaleFrame>6</scaleFrame></_item></effectList></item>");
        var group = Make(Group);
        group.SetLocalPosition(2, 0, -3);
        group.Excute();
        Assert.Equal(3.5f, World.Find("figure")!.Position.x);
        Assert.Equal(2 * 8 + 5 + 7, StepsUntilOver(group));
    }

    [Fact]
    public void A_bombardment_drops_one_after_the_other_and_leaves_them()
    {
        Prepare(
            $"<item id='{Figure}' idCN='figure'><mod>Skel特效</mod><totalFrame>100</totalFrame></item>" +
            $"<item id='{Drops}' idCN='drops'><mod>轰炸组</mod><effectId>{Figure}</effectId><playTime>4</playTime><isHorizontal>True</isHorizontal><isOnlyX>True</isOnlyX><radiusHorizontal>2</radiusHorizontal></item>");
        var drops = Make(Drops);
        drops.SetLocalPosition(10, 1, -3);
        drops.Excute();
        Assert.Equal(7, StepsUntilEnd(drops));
        var places = World.Current.Roots.Where(root => root.Name == "figure").Select(root => root.Position).ToArray();
        Assert.Equal(4, places.Length);
        Assert.All(places, place => Assert.InRange(place.x, 8, 12));
        Assert.All(places, place => Assert.Equal(-3, place.z));
    }

    [Fact]
    public void Effects_that_contain_themselves_end()
    {
        Prepare(
            $"<item id='{Group}' idCN='group'><mod>特效组</mod><effectList><_item><effectId>{Group}</effectId></_item><_item><effectId>{Group}</effectId></_item></effectList></item>" +
            $"<item id='{Drops}' idCN='drops'><mod>轰炸组</mod><effectId>{Drops}</effectId></item>");
        foreach (var id in new[] { Group, Drops })
        {
            var effect = Make(id);
            effect.Excute();
            StepsUntilEnd(effect);
        }
        Assert.Equal(2, Logged.Count(text => text.Contains("without end")));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 3)]
    public void A_hit_stop_holds_the_battle_for_its_frames(int frame, int held)
    {
        Prepare($"<item id='{Stop}' idCN='stop'><mod>暂停游戏</mod><frame>{frame}</frame></item>");
        // Called in the middle of a battle's step.
        OEF.Instance.DelayCall(0, () => Make(Stop).Excute());
        Step(1);
        var before = Battle.GetBattleFrame();
        Step(held);
        Assert.Equal((before, false), (Battle.GetBattleFrame(), OEF.Instance.isEffectPause));
        Step(1);
        Assert.Equal(before + 1, Battle.GetBattleFrame());
    }

    [Fact]
    public void Of_two_hit_stops_the_first_to_end_sets_the_battle_going_but_not_against_a_film()
    {
        Prepare($"<item id='{Stop}' idCN='stop'><mod>暂停游戏</mod><frame>3</frame></item><item id='{Halo}' idCN='long'><mod>暂停游戏</mod><frame>30</frame></item>");
        Make(Stop).Excute();
        Make(Halo).Excute();
        OEF.Instance.effectPause.Set(this, true);
        Step(5);
        Assert.True(OEF.Instance.isEffectPause);
        OEF.Instance.effectPause.Set(this, false);
        Assert.False(OEF.Instance.isEffectPause);
    }

    [Fact]
    public void What_follows_a_unit_ends_with_it_and_what_is_bound_ends_with_its_action()
    {
        const string figure = "<mod>Skel特效</mod><isLoop>True</isLoop><offsetY>1</offsetY>";
        Prepare($"<item id='{Halo}' idCN='halo'>{figure}<isFollowByFootPoint>True</isFollowByFootPoint></item><item id='{Figure}' idCN='figure'>{figure}<isBindAction>True</isBindAction></item>");
        var unit = Place(2);
        var (halo, bound) = (Make(Halo), Make(Figure));
        foreach (var effect in new[] { halo, bound })
        {
            effect.SetOwner(unit);
            effect.Excute();
        }
        unit.x_SN = 50000;
        Step(1);
        var view = World.Find("halo")!.Find("View")!;
        Assert.Equal((5, 1), (view.Position.x, view.Position.y));
        unit.ChangeAction(Enum_Unit.BaseAction.Move, true);
        Assert.Equal((false, true), (halo.isRecycled, bound.isRecycled));
        unit.Dead();
        Step(1);
        Assert.True(halo.isRecycled);
    }

    [Fact]
    public void A_swing_dies_away_and_only_a_stronger_one_takes_its_place()
    {
        const string swing = "<mod>基础震动</mod><axis>x</axis><duration>2</duration><time>3</time>";
        Prepare($"<item id='{Swing}' idCN='swing'>{swing}<amplitude>0.3</amplitude></item><item id='{Flash}' idCN='weak'>{swing}<amplitude>0.25</amplitude></item>");
        var shake = Make(Swing);
        shake.Excute();
        var pushes = new List<double>();
        for (var frame = 0; frame < 24; frame++)
        {
            Step(1);
            pushes.Add(Math.Round(Shakes.GetShake("x", false), 3));
            if (frame == 2)
                Make(Flash).Excute();
        }
        Assert.Equal([0.15, 0.3, 0.15, 0, -0.15, -0.3, -0.15, 0], pushes.Take(8));
        Assert.Equal([0.3, 0.2, 0.1], pushes.Chunk(8).Select(swing => swing.Max()));
        Assert.False(Shakes.IsEnvShake("x"));
        shake = Make(Swing);
        shake.Excute();
        Step(10);
        Make(Flash).Excute();
        Assert.True(shake.isRecycled);
    }

    [Fact]
    public void A_written_shake_ends_all_swings_and_holds_its_last_row()
    {
        Prepare(
            $"<item id='{Swing}' idCN='swing'><mod>基础震动</mod><axis>rx</axis><duration>9</duration><time>3</time></item>" +
            $"<item id='{Written}' idCN='written'><mod>逐帧震动</mod><shakeList><_item><shakeX>0.1</shakeX></_item><_item><shakeX>0.2</shakeX></_item></shakeList></item>");
        var (swing, written) = (Make(Swing), Make(Written));
        swing.Excute();
        written.Excute();
        Assert.True(swing.isRecycled);
        // Read as the camera does, at the end of the battle's step.
        var pushes = new List<double>();
        OEF.Instance.AddUnscalable(this, () => pushes.Add(Shakes.GetShake("x", false)));
        Step(3);
        Assert.Equal([0.1, 0.2, 0], pushes);
    }

    [Fact]
    public void A_look_at_something_goes_there_stays_and_comes_back()
    {
        var camera = new SceneObject("Camera") { Tag = Camera.MainTag, Position = new(0, 4, -20) }.Add<Camera>();
        Prepare($"<item id='{Look}' idCN='look'><mod>相机聚焦</mod><moveFrame>10</moveFrame><duration>5</duration><backFrame>10</backFrame><focusPercent>50</focusPercent></item>");
        var cameras = Partner.Manager<CameraManager>();
        var look = Make(Look);
        look.SetLocalPosition(5, 1, -10);
        look.Excute();
        Step(10);
        Near(new(5, 1, -15), cameras.GetPosition());
        Near(new(5, 1, -15), camera.Owner.Position);
        Step(5);
        Near(new(5, 1, -15), cameras.GetPosition());
        Step(10);
        Near(new(0, 4, -20), cameras.GetPosition());
        var next = Make(Look);
        next.Excute();
        Assert.True(look.isRecycled);
    }

    [Fact]
    public void A_newer_blur_ends_the_one_before_and_keeps_the_picture_blurred()
    {
        var camera = new SceneObject("Camera") { Tag = Camera.MainTag }.Add<Camera>();
        Prepare($"<item id='{Blur}' idCN='blur'><mod>径向模糊</mod><strength>0.5</strength><duration>8</duration><fadeOutFrame>4</fadeOutFrame></item>");
        var (first, second) = (Make(Blur), Make(Blur));
        var pass = camera.Owner.Get<RadialBlur>()!;
        Assert.Equal((true, false, true), (first.isRecycled, second.isRecycled, pass.Enabled));
        second.Excute();
        Step(16);
        Assert.Equal(1, pass.Material!.Values.GetFloat("_Strength"));
        StepsUntilOver(second);
        Assert.False(pass.Enabled);
    }

    [Fact]
    public void A_flash_covers_the_picture_for_its_frames()
    {
        Prepare($"<item id='{Flash}' idCN='flash'><mod>闪屏</mod><a>51</a></item><item id='{Shadow}' idCN='shadow'><mod>阴影</mod></item>");
        var flash = Make(Flash);
        flash.Excute();
        var color = World.Find("flash")!.GetBelow<SpriteRenderer>()!;
        Assert.Equal([0.2f, 0.2f, 0, 0], Enumerable.Range(0, 4).Select(_ =>
        {
            Step(1);
            return color.Color.a;
        }));
        Assert.True(flash.isRecycled);
    }

    private static bool IsSeen(string name) => World.Find(name) is { Active: true };

    [Fact]
    public void A_zone_leaves_its_effect_alone_once_another_one_uses_it()
    {
        WriteConfig("WeatherFactory", $"<item id='{Pool}' idCN='pool'><mod>基础环境</mod><effectId>{Figure}</effectId></item>");
        Prepare($"<item id='{Figure}' idCN='figure'><mod>Skel特效</mod><totalFrame>2</totalFrame></item>");
        var zone = (EnvironmentBase)Partner.Factory<WeatherFactory>().Produce(Pool)!;
        zone.Excute();
        zone.SetDuration(90);
        Step(5);
        var next = Make(Figure);
        next.Excute();
        zone.Recycle();
        Assert.False(next.isRecycled);
    }

    [Fact]
    public void A_weathers_colours_end_with_the_fight()
    {
        var camera = new SceneObject("Camera") { Tag = Camera.MainTag }.Add<Camera>();
        WriteConfig("WeatherFactory", $"<item id='{Pool}' idCN='night'><mod>后处理</mod><postEffectName>InvertColor</postEffectName></item>");
        Prepare("");
        Partner.Manager<WeatherManager>().CreateWeather(Pool, 1, true);
        Assert.True(camera.Owner.Get<InvertColor>()!.Enabled);
        CBus.Instance.Clear();
        Assert.False(camera.Owner.Get<InvertColor>()!.Enabled);
    }
}
