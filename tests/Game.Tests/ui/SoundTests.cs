using Plume;

namespace Game.Tests.ui;

/// <summary>Plays the game's own sounds on the title screen, without a device.</summary>
public class SoundTests : StartedGameTest
{
    private static SoundManager sounds => Partner.Manager<SoundManager>();

    private static int Id(string name) => CBus.Instance.GetFactory("SoundFactory")!.GetCA(name, false)!.id;

    private Sound Play(string name)
    {
        var sound = sounds.CreateSound(Id(name), "")!;
        sound.Play();
        return sound;
    }

    private static AudioSource Music => CBus.Instance.mainGO!.Children.Select(child => child.Get<AudioSource>()).First(source => source is { GroupName: "Music" })!;

    [Fact]
    public void Music_follows_the_screen_and_goes_on_where_it_was()
    {
        Assert.Equal(("title", true), (Music.Owner.Name, Music.IsPlaying));
        GameLoop.RunFor(3);
        var left = Music.Time;
        Play("main");
        Assert.Equal(("main", 0), (Music.Clip!.Name, Music.Time));
        GameLoop.RunFor(1);
        Assert.Null(sounds.CreateSound(Id("main"), ""));
        Assert.Equal(1, Music.Time, 0.1f);
        var title = (Bgm)Play("title");
        Assert.Equal(left, Music.Time, 0.1f);
        sounds.PauseBGM(true);
        GameLoop.RunFor(1);
        title.Play();
        Assert.Equal((false, true), (title.isRecycled, Music.IsPlaying));
        Assert.Equal(left, Music.Time, 0.1f);
        // After a minute it begins anew.
        Play("main");
        GameLoop.RunFor(61);
        Play("title");
        Assert.Equal(0, Music.Time);
    }

    [Fact]
    public void A_piece_goes_on_when_another_record_asks_for_it()
    {
        Play("victory");
        GameLoop.RunFor(9);
        var (place, voices) = (Music.Time, AudioOutput.VoiceCount);
        Play("journey");
        Assert.Equal(("journey", place, voices), (Music.Owner.Name, Music.Time, AudioOutput.VoiceCount));
        GameLoop.RunFor(1);
        Assert.Equal(place + 1, Music.Time, 0.1f);
    }

    [Fact]
    public void Each_screen_has_its_music_and_its_air()
    {
        Lua("Travel('Main', 'Ferrow', 'Saltlamp')");
        GameLoop.RunFor(4);
        Assert.Equal(("main", true, false), (Music.Owner.Name, IsHeard("station"), IsHeard("fire")));
        Panels.Open("UI/Crew/Crew");
        GameLoop.RunFor(1);
        Assert.Equal(("home", false, true), (Music.Owner.Name, IsHeard("station"), IsHeard("fire")));
        AssertNothingFailed();
    }

    [Fact]
    public void A_reused_source_obeys_the_slider_of_its_new_sound()
    {
        var place = Play("station");
        var source = place.audioSource!;
        Assert.Equal("Places", source.Group!.Name);
        place.Stop();
        Assert.Equal((source, "Cards"), (Play("card_ready").audioSource, source.Group!.Name));
    }

    [Theory]
    [InlineData("title")]
    [InlineData("main")]
    public void Music_that_fades_out_leaves_the_source_to_the_next(string next)
    {
        var main = Play("main");
        main.delayDuration = 2;
        main.Stop();
        GameLoop.RunFor(1);
        Play(next);
        var volume = Music.Volume;
        GameLoop.RunFor(2);
        Assert.Equal((next, true, volume), (Music.Clip?.Name, Music.IsPlaying, Music.Volume));
    }

    [Fact]
    public void An_intro_plays_once_and_hands_over()
    {
        Play("victory");
        Assert.Equal("victory", Music.Clip!.Name);
        GameLoop.RunFor(Music.Clip.Length + 0.2);
        Assert.Equal(("journey", true), (Music.Clip!.Name, Music.IsPlaying));
    }

    [Fact]
    public void The_handbook_plays_one_piece_from_any_place_on()
    {
        var town = sounds.CreateBM(Id("book_town"))!;
        town.Play(30);
        Assert.Null(sounds.CreateBM(Id("book_town")));
        GameLoop.RunFor(1);
        Assert.Equal(("book_town", 31), (town.audioSource!.Owner.Name, MathF.Round(town.audioSource.Time)));
        town.Pause(true, 0);
        town.Pause(false, 5000);
        Assert.Equal((true, 0), (town.audioSource.IsPlaying, town.audioSource.Time));
        var hush = sounds.CreateBM(Id("book_hush"))!;
        hush.Play(0);
        Assert.Equal((true, null, 74), (town.isRecycled, town.audioSource, MathF.Round(hush.GetLength())));
        hush.Stop();
        Assert.NotNull(sounds.CreateBM(Id("book_hush")));
        Assert.Null(sounds.CreateBM(Id("click")));
    }

    [Fact]
    public void A_sound_ends_by_itself_and_lends_its_source_to_the_next()
    {
        var ended = 0;
        var sound = Play("open");
        var source = sound.audioSource;
        sound.SetEndCallBack(() => ended++);
        Assert.Null(sounds.CreateSound(Id("open"), ""));
        GameLoop.RunFor(0.6);
        Assert.Equal((1, true, null), (ended, sound.IsStop, sound.audioSource));
        Assert.Same(source, Play("error").audioSource);
    }

    [Fact]
    public void A_loop_whose_fade_is_killed_by_a_scene_change_ends_all_the_same()
    {
        var sound = Play("rain");
        sound.SetIsLoop(true);
        GameLoop.RunFor(20);
        var source = sound.audioSource!;
        Assert.True(source.IsPlaying);
        sound.delayDuration = 5;
        sound.Stop();
        GameLoop.RunFor(1);
        Assert.InRange(source.Volume, 0.1f, 0.9f);
        CBus.Instance.ChangeScene("Main");
        Assert.Equal((true, false), (sound.IsStop, source.IsPlaying));
        Assert.Same(source, Play("open").audioSource);
    }

    [Fact]
    public void A_sound_has_variants()
    {
        var heard = new HashSet<string>();
        for (var round = 0; round < 30; round++)
        {
            heard.Add(Play("click").ca.idCN);
            GameLoop.RunFor(0.05);
        }
        Assert.Equal(["click_1", "click_2", "click_3"], heard.Order());
    }

    [Fact]
    public void There_are_only_so_many_sources()
    {
        // The title's own wind uses the first channel.
        GameSetting.Instance.soundChannelMax = 3;
        Play("fire").SetIsLoop(true);
        var second = Play("wind");
        second.SetIsLoop(true);
        Assert.Null(sounds.CreateSound(Id("rain"), ""));
        // A source that is destroyed with its parent frees its channel.
        second.audioSource!.Owner.DestroyNow();
        GameLoop.RunFor(0.1);
        Assert.True(second.IsStop);
        Assert.NotNull(sounds.CreateSound(Id("steam_1"), ""));
    }

    [Fact]
    public void Sounds_follow_one_another_until_others_are_wanted()
    {
        sounds.PlaySoundList([Id("open"), Id("close"), Id("error")]);
        var heard = new List<string>();
        for (var step = 0; step < 90; step++)
        {
            GameLoop.RunFor(1 / 60.0);
            var name = CBus.Instance.mainGO!.Children.Select(child => child.Name).FirstOrDefault(name => name is "open" or "close" or "error");
            if (name is not null && heard.LastOrDefault() != name)
                heard.Add(name);
        }
        Assert.Equal(["open", "close", "error"], heard);
        Assert.False(sounds.IsPlayTrainSound);
        sounds.PlaySoundList([Id("whistle"), Id("open")]);
        Assert.Contains(CBus.Instance.mainGO!.Children, static child => child.Name is "whistle");
        sounds.PlaySoundList(null);
        GameLoop.RunFor(0.1);
        Assert.DoesNotContain(CBus.Instance.mainGO!.Children, child => child.Name is "whistle" or "open");
    }

    [Fact]
    public void The_weather_of_a_fight_is_muffled_on_the_crews_pages()
    {
        var weather = sounds.GetAudioMixer("AudioMixer/MixOut Test01")!.Groups["Weather"];
        bool IsMuffledAfter(string step)
        {
            Lua($"Panels():{step}");
            return weather.LowPass > 0;
        }
        var heard = new[] { "Open('UI/BattleResult/BattleResult')", "Open('UI/Crew/Crew')", "Open('UI/CrewMember/CrewMember', '10000001')", "GoBack()", "GoBack()" }.Select(IsMuffledAfter);
        Lua("PlayerData.Enter('') Battles.level, Battles.result = 20100001, { isWin = false, duration = 20, roleInfoList = {}, standing = {} } Battles.gain = { found = {}, risen = {}, exp = 0 }");
        Assert.Equal([false, true, true, true, false], heard);
    }

    [Theory]
    [InlineData("Places/Turntable", "Turning")]
    [InlineData("Places/Wayside/Goat", "Bleat")]
    [InlineData("Road/SignalBridge", "Side/Rings/Toll")]
    [InlineData("Road/Wayside/Goat", "Figure/Bleat")]
    [InlineData("Road/Wayside/StopSignal", "Side/Green/Clank")]
    public void What_has_a_sound_is_heard_once_it_shows(string thing, string part)
    {
        var sound = Partner.Manager<ResManager>().GetRes<Template>(thing)!.Instantiate().Find(part)!;
        sound.SetActive(true);
        sound.Parent!.SetActive(true);
        Assert.True(sound.Get<AudioSource>()!.IsPlaying);
    }

    [Fact]
    public void The_winch_is_silent_while_nothing_turns()
    {
        Lua($"PlayerData.Enter('') {Experienced}PlayerData.See(GetCA(20100101).paragraphId) Battles.Start(20100101)");
        GameLoop.RunFor(8);
        var winch = World.Find("Turntable(Clone)")!.Find("Turning")!;
        bool IsHeard()
        {
            GameLoop.RunFor(0.2f);
            return winch.Active;
        }
        Assert.False(IsHeard());
        Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2)[0].Dead();
        Assert.True(IsHeard());
        Partner.Manager<BattleControlManager>().Pause(true);
        Assert.False(IsHeard());
        Partner.Manager<BattleControlManager>().Pause(false);
        Assert.True(IsHeard());
        Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team1).Single(static unit => unit.ca.idCN == "大灯").Dead();
        GameLoop.RunFor(2);
        Assert.Equal((true, false), (Panels.IsPanelOpened("UI/BattleResult/BattleResult"), winch.Active));
        AssertNothingFailed();
    }

    [Fact]
    public void Blows_are_heard_from_where_they_fall()
    {
        BeginFight();
        Dictionary<string, float> places = [];
        for (var tenths = 0; tenths < 150; tenths++)
        {
            GameLoop.RunFor(0.1f);
            foreach (var thing in CBus.Instance.mainGO!.Children)
                if (thing.Get<AudioSource>() is { IsPlaying: true, SpatialBlend: 1 })
                    places[thing.Name.Split('_')[0]] = Camera.Main!.WorldToScreen(thing.Position).x / Screen.Width;
        }
        Assert.InRange(places["bell"], 0, places["shovel"]);
        Assert.InRange(places["moth"], places["shovel"], 1);
        // A control that gets such a source lies in the middle.
        Assert.Equal(0, Play("open").audioSource!.SpatialBlend);
    }

    [Fact]
    public void A_wrong_id_costs_a_sound_and_one_line()
    {
        sounds.PlayUISound(UIBgmConfigCA.UISoundType.Null, 30099999);
        sounds.PlayUISound(UIBgmConfigCA.UISoundType.Null, 30099999);
        sounds.PlayUISound(UIBgmConfigCA.UISoundType.Null);
        Assert.Single(Logged, line => line.Contains("30099999"));
    }

    [Fact]
    public void A_group_is_heard_after_its_delay_and_hides_with_the_end_of_its_sound()
    {
        var group = new SceneObject("Group_Bell").Add<UIGroup>();
        (group.soundID, group.delayFrame, group.IsStopAndCloseNode) = (Id("open"), 3, true);
        GameLoop.RunFor(2 / 60.0);
        Assert.DoesNotContain(CBus.Instance.mainGO!.Children, child => child.Name == "open");
        GameLoop.RunFor(2 / 60.0);
        Assert.Contains(CBus.Instance.mainGO!.Children, child => child.Name == "open");
        // While its panel is closed, the end of the sound doesn't hide it.
        var panel = new SceneObject("Panel");
        group.Owner.SetParent(panel);
        panel.SetActive(false);
        GameLoop.RunFor(0.6);
        Assert.True(group.Owner.ActiveSelf);
        panel.SetActive(true);
        GameLoop.RunFor(0.7);
        Assert.False(group.Owner.ActiveSelf);
    }

    [Fact]
    public void Something_that_happens_at_a_side_is_heard_half_way_there()
    {
        var place = new SceneObject("Bell") { Position = Camera.Main!.ScreenToWorld(new(Screen.Width, Screen.Height / 2f, 10)) };
        var sound = sounds.CreateSound(Id("whistle"), "")!;
        sound.PlaceAt(place);
        sound.Play();
        var source = sound.audioSource!;
        var heard = new float[8192];
        AudioOutput.Mix(heard);
        AudioOutput.Mix(heard);
        var (left, right) = (heard.Where((_, index) => index % 2 == 0).Max(), heard.Where((_, index) => index % 2 == 1).Max());
        Assert.True(left < right * 0.8f, $"{left} {right}");
        sound.Stop();
        Assert.Same(CBus.Instance.mainGO, source.Owner.Parent);
    }

    [Fact]
    public void Volumes_reach_the_mixer()
    {
        sounds.SetBGMVolumePercent(50);
        sounds.SetSoundVolumePercent(0);
        var groups = sounds.GetAudioMixer("AudioMixer/MixOut Test01")!.Groups;
        Assert.Equal((50, 0, 100), (MathF.Round(Music.Group!.Percent), groups["Effects"].Percent, groups["Places"].Percent));
        // The next scene begins with the player's settings.
        sounds.SetVolume("Places", 30);
        sounds.GetAudioMixer("AudioMixer/MixOut Test01")!.SetFloat("PlacesVolume", 100);
        sounds.InitParams();
        Assert.Equal(30, MathF.Round(groups["Places"].Percent));
    }
}
