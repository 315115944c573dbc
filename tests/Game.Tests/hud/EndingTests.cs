namespace Game.Tests.hud;

/// <summary>Events that could delay the end of a fight, or cause it twice.</summary>
public sealed class EndingTests : HudTest
{
    /// <summary>A lesson that ends only when a card is played.</summary>
    private const int WaitsForCard = 20300003;

    [Fact]
    public void Quitting_a_fight_that_is_decided_changes_nothing()
    {
        var results = 0;
        Partner.Manager<ReplayManager>().RegBattleFinishCallback((_, _) => results++);
        Hud.BtnConfigClick();
        Assert.True(OEF.Instance.isSysPause);
        Hud.QuitCancel();
        Assert.False(OEF.Instance.isSysPause);
        Hud.BtnConfigClick();
        Partner.Manager<LevelManager>().GameOver(true, true);
        Assert.False(Hud.IsShown);
        Hud.QuitConfirm();
        Assert.Equal((1, true, false, false), (results, Partner.Manager<ReplayManager>().replay.isWin, Team.battleData!.battleResult.isExitBattle, OEF.Instance.isSysPause));
    }

    [Fact]
    public void A_won_fight_cant_be_left_any_more()
    {
        var waves = Partner.Manager<LevelManager>().currentLevel!.ca.enemyWaveList;
        waves.RemoveRange(1, waves.Count - 1);
        foreach (var foe in Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2))
            foe.Dead();
        Hud.BtnConfigClick();
        Assert.False(OEF.Instance.isSysPause);
        RunUntil(static () => Battle.currentState == BattleControlManager.State.Victory);
        Hud.BtnConfigClick();
        Assert.False(OEF.Instance.isSysPause);
        RunUntil(static () => Partner.Manager<LevelManager>().IsGameOver);
        Assert.True(Partner.Manager<ReplayManager>().replay.isWin);
    }

    [Fact]
    public void A_fight_that_cant_be_left_goes_on()
    {
        var level = Partner.Manager<LevelManager>().currentLevel!;
        (level.ca.skipBattleRestricted, level.isFinished) = (true, false);
        Hud.BtnConfigClick();
        Hud.QuitConfirm();
        Assert.Equal((false, false), (OEF.Instance.isSysPause, Partner.Manager<LevelManager>().IsGameOver));
    }

    [Fact]
    public void A_film_that_isnt_there_is_over_at_once()
    {
        var isOver = false;
        Hud.PlaySkillVideo("Movies/Nowhere", false, false, false, () => isOver = true, false, null);
        Assert.True(isOver);
    }

    [Fact]
    public void A_fight_stands_still_until_its_last_scene_is_over()
    {
        var isOver = false;
        var figure = new SceneObject("ending").Add<SkeletonRenderer>();
        var scene = figure.Owner.Add<GalEndingMain>();
        scene._skeletonPath = (string)Lua("return GetCA(FindRecord('UnitViewFactory', '芮恩')).resDir")!;
        scene.actionList = [new() { actionName = "talk", isLoop = true }];
        scene.StartCG(() => isOver = true);
        GameLoop.RunFor(0.1f);
        Assert.Equal((true, false), (OEF.Instance.isSysPause, isOver));
        Assert.NotEqual(0, figure.Skeleton!.Time);
        GameLoop.RunFor(figure.Skeleton.Animation!.Length);
        Assert.Equal((false, true), (OEF.Instance.isSysPause, isOver));
        var last = figure.Skeleton.Time;
        GameLoop.RunFor(0.1f);
        Assert.NotEqual(last, figure.Skeleton.Time);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Buttons_that_a_lesson_has_disabled_work_after_the_fight(bool isLost)
    {
        Partner.Manager<GuildanceManager>().CreateGuildance(WaitsForCard);
        new OrderClickForbid(new()).OnStart();
        Assert.True(Partner.Manager<GuideManager>().isForbidBtnClick);
        if (isLost)
            Partner.Manager<LevelManager>().GameOver(false, true);
        else
        {
            CBus.Instance.ChangeScene("Main");
            GameLoop.RunFor(3);
        }
        Assert.False(Partner.Manager<GuideManager>().isForbidBtnClick);
    }

    [Fact]
    public void A_game_can_be_closed_in_the_middle_of_a_lesson()
    {
        Partner.Manager<GuildanceManager>().CreateGuildance(WaitsForCard);
        GameLoop.ShutDown();
        AssertNothingFailed();
    }

    [Fact]
    public void A_game_can_be_closed_while_a_card_shines()
    {
        const int glow = 10400950;
        SmallFight.Write("BuffFactory", glow, "卡牌特效", $"<bForever>True</bForever><effectList><_item><effectId>{Rules.cardAnswerEffectId.id}</effectId></_item></effectList>");
        var card = Team.cardSystem.deck.first!.item!;
        card.AddBuff(Partner.Factory<BuffFactory>().Produce(glow, card.card!.owner, null, null, card, default, false, 0, -1)!);
        GameLoop.ShutDown();
        AssertNothingFailed();
    }

    [Fact]
    public void A_lesson_that_the_next_wave_cuts_off_leaves_nothing_on_the_screen()
    {
        var (lessons, guide) = (Partner.Manager<GuildanceManager>(), Node("Guildance"));
        var before = Shown();
        lessons.CreateGuildance(WaitsForCard);
        Hud.SetScreenDark(0, 0, 100, 100, false, 0);
        Hud.SetTipsShow("Look.", 1, false, 0, out _, null);
        Hud.SetFingerShow(1);
        Hud.DragFinger(true, 0, 0, 0, 1);
        Hud.ClickTip(true, true, 0, 0);
        Hud.SetBtnState(false, false, false, false, false);
        Assert.NotEqual(before, Shown());
        lessons.CreateStageStartGuildance([], null);
        Assert.Equal(before, Shown());

        string Shown() => string.Join(", ", guide.GetAllBelow<RectLayout>().Append(Node("Other/BtnConfig").Get<RectLayout>()!).Where(static part => part.Owner.Active).Select(static part => part.Owner.Name));
    }

    [Fact]
    public void A_forgotten_fight_is_guarded()
    {
        // The game's own fights wait for their player, who may have paused them.
        Assert.Null(Battle.levelKey);
        Battle.levelKey = "20100001";
        Battle.timer = 1200;
        Step(1);
        Assert.True(OEF.Instance.isSysPause);
        // The end of another pause must not resume the battle.
        Battle.Pause(true);
        Battle.Pause(false);
        Assert.True(OEF.Instance.isSysPause);
    }
}
