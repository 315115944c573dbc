namespace Game.Tests.app;

public sealed class HoldersTests : GameTest
{
    [Fact]
    public void The_game_goes_on_when_the_last_one_lets_go()
    {
        var (prompt, lesson) = (new object(), new object());
        OEF.Instance.sysPause.Set(prompt, true);
        OEF.Instance.sysPause.Set(lesson, true);
        OEF.Instance.sysPause.Set(lesson, true);
        OEF.Instance.isSysPause = false;
        OEF.Instance.sysPause.Set(lesson, false);
        Assert.True(OEF.Instance.isSysPause);
        OEF.Instance.sysPause.Set(prompt, false);
        Assert.False(OEF.Instance.isSysPause);
    }

    [Fact]
    public void Whatever_ends_lets_go()
    {
        var (thing, holders) = (new SceneObject("Panel"), new Holders());
        var move = Tweens.MoveLocalX(thing, 1, 1);
        holders.Set(move, true);
        Assert.True(holders.Any);
        move.Kill();
        Assert.False(holders.Any);
        holders.Set(thing, true);
        Assert.True(holders.Any);
        thing.DestroyNow();
        Assert.False(holders.Any);
    }
}
