namespace Game.Tests.app;

public sealed class UnseenWindowTests : StartedGameTest
{
    [Fact]
    public void Fights_and_the_wood_wait_for_a_player_who_cant_see_them()
    {
        BeginFight();
        See(false, 5);
        var battle = Partner.Manager<BattleControlManager>();
        Assert.Equal((false, 0), (Partner.Manager<LoadingManager>().isLoading, battle.GetBattleFrame()));
        See(true, 1);
        Assert.Equal(60, battle.GetBattleFrame());

        CBus.Instance.ChangeScene("endless");
        GameLoop.RunFor(3);
        EndlessManager.Inst!.randomSkill!.ChooseSkill(0);
        Assert.False(OEF.Instance.isSysPause);
        See(false, 0.1);
        Assert.True(OEF.Instance.isSysPause);
        // Everything else goes on.
        CBus.Instance.ChangeScene("Main");
        GameLoop.RunFor(3);
        Assert.False(OEF.Instance.isSysPause);
        AssertNothingFailed();
    }

    private static void See(bool isSeen, double seconds)
    {
        Screen.WindowIs(Screen.Width, Screen.Height, isSeen);
        GameLoop.RunFor(seconds);
    }
}
