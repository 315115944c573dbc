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
}
