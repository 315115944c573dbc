using Fights;

namespace Game.Tests.battle;

public sealed class SeenFightsTests : StartedGameTest
{
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void A_fight_with_lessons_and_much_aiming_repeats_without_a_screen(int seed, bool isLevelFinished)
    {
        Lua("PlayerData.Enter('')");
        var crew = Enumerable.Range(10000001, 5).Select(id => Replay.UnitInfo.Plain(id, 3, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 });
        var seen = new SeenFight(seed).Fight(new Replay { levelId = 20100001, randomSeed = seed, playerLv = 3, isLevelFinished = isLevelFinished, unitInfoListTeam1 = [.. crew] });
        AssertNothingFailed();
        CBus.Instance.InitParams();
        CBus.Instance.Destroy();
        GameLoop.Reset();
        Assert.Null(seen.DiffersFrom(new QuietFights().Repeat(seen)));
    }

    [Fact]
    public void A_level_without_music_and_with_nothing_to_guard_comes_to_its_result()
    {
        Lua($"PlayerData.Enter('') {Experienced}local level = GetCA(20100001) level.mod, level.bgmId = '防守关卡', -1 Battles.Start(20100001)");
        GameLoop.RunFor(4);
        Partner.Manager<LevelManager>().GameOver(true, true);
        GameLoop.RunFor(2);
        Assert.True(Panels.IsPanelOpened("UI/BattleResult/BattleResult"));
        AssertNothingFailed();
    }
}
