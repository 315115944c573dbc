using Fights;

namespace Game.Tests.battle;

public sealed class RandomFightsTests : BattleTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Random_fights_repeat_from_their_records(bool hasGifts)
    {
        var fights = new QuietFights(hasGifts);
        for (var seed = 1; seed <= 20; seed++)
        {
            var fought = fights.Fight(seed);
            Assert.Null(fought.DiffersFrom(fights.Repeat(fought)));
        }
    }
}
