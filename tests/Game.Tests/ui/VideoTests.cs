using Plume;

namespace Game.Tests.ui;

public class VideoTests : StartedGameTest
{
    private const string Film = "video/departure";

    private int _ends;

    private static VideoManager Films => Partner.Manager<VideoManager>();

    // Stories have a widget for films, too.
    private static UIVideo? Shown => World.FindAll<UIVideo>(includeInactive: true).Find(static video => video.Owner.Name != "Video_Film");

    private static bool IsPaused => OEF.Instance.isSysPause;

    private static bool IsMusicOn => World.FindAll<AudioSource>().Exists(static source => source.Name == "main" && source.IsPlaying);

    [Fact]
    public void A_film_runs_to_its_end_and_leaves_nothing_behind()
    {
        // The window was wider before.
        foreach (var width in (int[])[2400, 1920])
        {
            Screen.WindowIs(width, 1080);
            GameLoop.RunFor(0.1);
        }
        // The callback of a replaced film runs at the end of the next one.
        Films.Play(Film, () => _ends++);
        Films.Play(Film);
        GameLoop.RunFor(2.5);
        Assert.Equal((0, 1920), (_ends, Shown!.GetRawImg()!.Rect.Width * Shown.GetRawImg()!.Owner.LocalScale.x));
        Assert.True(Shown.GetRawImg()!.Texture!.Version > 30);
        GameLoop.RunFor(1);
        Assert.Equal((1, null), (_ends, Shown));
        AssertNothingFailed();
    }

    [Fact]
    public void A_film_follows_a_window_that_changes_meanwhile()
    {
        Films.Play(Film);
        foreach (var width in (int[])[2520, 1920])
        {
            GameLoop.RunFor(0.3);
            Screen.WindowIs(width, 1080);
            GameLoop.RunFor(0.1);
            var picture = Shown!.GetRawImg()!;
            Assert.Equal(width, picture.Rect.Width * picture.Owner.LocalScale.x, 0.1f);
        }
    }

    [Fact]
    public void A_schedule_pauses_the_game_and_cuts_the_film_short()
    {
        Films.Play(Film, () => _ends++, fadeInFrame: 10, duration: 70, fadeOutFrame: 10, pauseFrame: 20, pauseStartFrame: 30);
        var paused = 0;
        for (var step = 0; step < 100; step++)
        {
            GameLoop.RunFor(Clock.Step);
            paused += IsPaused ? 1 : 0;
        }
        Assert.Equal((1, 20, false), (_ends, paused, IsPaused));
        // A film that is replaced doesn't hold its pause.
        Films.Play(Film, duration: 70, pauseFrame: 60, pauseStartFrame: 0);
        GameLoop.RunFor(0.5);
        Assert.True(IsPaused);
        Films.Play(Film);
        GameLoop.RunFor(0.1);
        Assert.False(IsPaused);
        // Nor does a film end a pause that something else has begun.
        OEF.Instance.isSysPause = true;
        GameLoop.RunFor(0.5);
        Assert.True(IsPaused);
    }

    [Fact]
    public void A_first_departure_is_filmed_and_can_be_skipped()
    {
        Lua("PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', 'Saltlamp')");
        GameLoop.RunFor(5);
        Lua("Journey.Start()");
        GameLoop.RunFor(1);
        var film = Shown!;
        Assert.Equal((1, false), (film.Owner.Get<CanvasGroup>()!.Alpha, Partner.Manager<LoadingManager>().isLoading));
        film.Owner.GetBelow<Button>()!.Click();
        // The film's last picture fades while the journey loads.
        Assert.Equal((true, true), (film.Owner.Active, Partner.Manager<LoadingManager>().isLoading));
        GameLoop.RunFor(6);
        Assert.Equal((true, null), (Partner.Manager<TrainManager>().IsInTrainMap, Shown));
        Assert.False((bool)Lua("return PlayerData.IsNew('video/departure')")!);
        AssertNothingFailed();
    }

    [Fact]
    public void A_film_that_the_next_scene_removes_at_once_fails_nothing()
    {
        Films.Play(Film, fadeInFrame: 10);
        OEF.Instance.AddCantPauseLink(this, Films.Clear);
        GameLoop.RunFor(0.1);
        AssertNothingFailed();
    }

    [Fact]
    public void Without_the_film_whoever_waits_goes_on()
    {
        Films.Play("video/lost", () => Films.Play(Film, () => _ends++));
        GameLoop.RunFor(4);
        Assert.Equal(1, _ends);
    }

    [Theory]
    [InlineData("Manager('VideoManager'):Play('video/departure', function() error('ow') end)")]
    [InlineData("Manager('NoticeManager'):GetNoticeHtml(function() error('ow') end)")]
    [InlineData("local bell = Manager('SoundManager'):CreateSound(FindRecord('SoundFactory', 'open'), '') bell:SetEndCallBack(function() error('ow') end) bell:Play()")]
    public void A_script_that_fails_after_what_it_waited_for_does_not_end_the_game(string script)
    {
        Lua(script);
        GameLoop.RunFor(4);
        Assert.Contains("ow", Assert.Single(Logged));
        Assert.NotEqual("Error", CBus.Instance.currentScene);
    }

    [Fact]
    public void A_film_that_stays_loaded_tells_each_of_its_ends()
    {
        var thing = new SceneObject("Video_A");
        thing.Add<RawImage>();
        thing.Add<VideoPlayer>();
        var video = thing.Add<UIVideo>();
        video.IsNotRelease = true;
        for (var round = 1; round <= 2; round++)
        {
            thing.SetActive(true);
            video.Play(Film, completeCallBack: () => _ends++);
            GameLoop.RunFor(4);
            Assert.Equal((round, false), (_ends, thing.Active));
        }
    }

    [Fact]
    public void A_film_that_is_cut_off_gives_the_music_back()
    {
        Lua("PlaySound('main')");
        var thing = new SceneObject("Video_A");
        thing.Add<VideoPlayer>();
        var video = thing.Add<UIVideo>();
        Action keep = () => video.IsNotRelease = true;
        foreach (var end in new[] { video.ReleaseRes, () => video.Play(Film), keep + video.ReleaseRes, video.ReleaseRes, thing.DestroyNow })
        {
            video.Play(Film, isStopBGM: true);
            // Another film that comes and goes meanwhile doesn't end the pause.
            Films.Play(Film);
            Films.Clear();
            GameLoop.RunFor(0.1);
            Assert.False(IsMusicOn);
            end();
            GameLoop.RunFor(0.1);
            Assert.True(IsMusicOn);
        }
    }

    [Fact]
    public void A_film_may_leave_silence_behind_until_another_one_ends_it()
    {
        Lua("PlaySound('main')");
        var thing = new SceneObject("Video_A");
        thing.Add<VideoPlayer>();
        var video = thing.Add<UIVideo>();
        foreach (var (isStopBGM, isContinueBGM) in new[] { (true, false), (false, true), (true, true) })
        {
            video.Play(Film, isStopBGM: isStopBGM);
            video.VideoOver(isContinueBGM);
            GameLoop.RunFor(0.1);
            Assert.Equal(isStopBGM && isContinueBGM, IsMusicOn);
        }
    }

    [Fact]
    public void A_film_with_a_damaged_picture_ends()
    {
        var player = new SceneObject("Film").Add<VideoPlayer>();
        player.Clip = new(VideoClip.Pack(16, 9, 10, [new byte[50], new byte[0]]), "torn");
        player.Ended += () => _ends++;
        player.Play();
        GameLoop.RunFor(1);
        Assert.Equal((1, false), (_ends, player.IsPlaying));
        Assert.Contains(Logged, static line => line.Contains("'torn'"));
    }

    [Fact]
    public void A_fade_takes_its_steps_also_while_the_game_is_paused()
    {
        var thing = new SceneObject("Video_A");
        var picture = thing.Add<RawImage>();
        var video = thing.Add<UIVideo>();
        OEF.Instance.isSysPause = true;
        video.DoFade(10, 0, -1, () => _ends++);
        GameLoop.RunFor(9 * Clock.Step);
        Assert.Equal(0.1f, picture.Color.a, 3);
        Assert.Equal(0, _ends);
        GameLoop.RunFor(Clock.Step);
        Assert.Equal((0, 1), (picture.Color.a, _ends));
        video.DoFade(0, 0.5f, -1, () => _ends++);
        Assert.Equal((0.5f, 2), (picture.Color.a, _ends));
        video.DoFade(10, 0);
        video.DoFade(0, 1, -1, () => _ends++);
        GameLoop.RunFor(2 * Clock.Step);
        Assert.Equal((1, 3), (picture.Color.a, _ends));
    }
}
