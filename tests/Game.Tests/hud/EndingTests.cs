namespace Game.Tests.hud;

/// <summary>Events that could delay the end of a fight, or cause it twice.</summary>
public sealed class EndingTests : HudTest
{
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
        Hud.QuitConfirm();
        Assert.Equal((1, true, false, false), (results, Partner.Manager<ReplayManager>().replay.isWin, Team.battleData!.battleResult.isExitBattle, OEF.Instance.isSysPause));
    }

    [Fact]
    public void A_film_that_isnt_there_is_over_at_once()
    {
        var isOver = false;
        Hud.PlaySkillVideo("Movies/Nowhere", false, false, false, () => isOver = true, false, null);
        Assert.True(isOver);
    }

    [Fact]
    public void A_forgotten_fight_is_guarded()
    {
        Assert.Equal("20100001", Battle.levelKey);
        Battle.timer = 1200;
        Step(1);
        Assert.True(OEF.Instance.isSysPause);
        // The end of another pause must not resume the battle.
        Battle.Pause(true);
        Battle.Pause(false);
        Assert.True(OEF.Instance.isSysPause);
    }
}
