using Fights;

namespace Game.Tests.resources;

public class PreloadTests : StartedGameTest
{
    [Fact]
    public void What_a_battle_will_show_is_there_before_it_begins()
    {
        var resources = Partner.Manager<ResManager>();
        var loader = (ResLoaderBundle)resources.resloader!;
        bool IsLoaded() => loader.FindBundle("skeletons/mote", ResManager.ResType.Other) is { bundle: not null };
        Assert.False(IsLoaded());
        var level = CBus.Instance.GetFactory("LevelFactory")!.GetCA("盐灯港外", false)!.id;
        resources.PreloadInit();
        resources.AddPreloadProductID(level);
        resources.AddPreloadProductID(level);
        var walk = resources.CreatePreloadList()!;
        GameLoop.RunFor(0.1);
        Assert.True(walk.IsDone);
        var paths = resources.preloadHandler.GetResList();
        // The level names its waves, these the foes, and those their figures and blows.
        Assert.Single(paths, "skeletons/mote");
        Assert.Contains("Places/Harbour", paths);

        Partner.Manager<CoroutineManager>().StartCoroutine(resources.LoadPreloadList());
        GameLoop.RunFor(2);
        Assert.True(IsLoaded());
        resources.BatchUnload(true, true, null);
        Assert.False(IsLoaded());

        // The next battle needs the same again.
        resources.CreatePreloadList();
        GameLoop.RunFor(0.1);
        Assert.Contains("Places/Harbour", paths);
        AssertNothingFailed();
    }

    [Fact]
    public void Nothing_that_a_fight_shows_is_fetched_in_its_middle()
    {
        const int LongestWait = 600;
        const int Watched = 1200;
        BeginFight();
        for (var frame = 0; frame < LongestWait && !IsFighting(); frame++)
            GameLoop.RunFor(Clock.Step);
        var open = OpenBundles();
        // The cut-in of a card that this crew doesn't have yet.
        Assert.Contains("skeletons/effects/bands.asset", open);
        for (var frame = 0; frame < Watched; frame++)
        {
            PlainHand.Act(frame);
            GameLoop.RunFor(Clock.Step);
        }
        Assert.True(IsFighting());
        Assert.Empty(OpenBundles().Except(open));
        AssertNothingFailed();
    }

    private static bool IsFighting() => Partner.ManagerOrNone<BattleControlManager>()?.currentState == BattleControlManager.State.Fight;

    private static string[] OpenBundles() => [.. Bundle.All.Select(static bundle => bundle.Name)];
}
