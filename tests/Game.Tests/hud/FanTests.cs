namespace Game.Tests.hud;

public sealed class FanTests : GameTest
{
    [Theory]
    [InlineData(1, "0 -5 0")]
    [InlineData(3, "159 -9 -2; 0 -5 0; -159 -9 2")]
    [InlineData(4, "238 -9 -4; 79 0 -2; -79 0 2; -238 -9 4")]
    [InlineData(7, "408 -27 -6; 272 -18 -4; 136 -9 -2; 0 -5 0; -136 -9 2; -272 -18 4; -408 -27 6")]
    [InlineData(8, "416 -21 -6; 297 -14 -4.5; 178 -7 -3; 59 0 -1.5; -59 0 1.5; -178 -7 3; -297 -14 4.5; -416 -21 6")]
    public void A_hand_lies_like_a_fan_with_the_first_card_at_the_right(int size, string expected)
    {
        var config = new BattleUIConfig();
        config.CountCardPosition(10);
        Assert.Equal(expected, string.Join("; ", config.cardOriginPosition[size].Select(place => $"{place.position.x} {place.position.y} {place.rotation.z}")));
    }

    [Fact]
    public void A_place_that_a_hand_lacks_is_that_of_the_next_larger_one()
    {
        var config = new BattleUIConfig();
        config.CountCardPosition(8);
        Assert.Equal(config.cardOriginPosition[6][5], config.GetCardPositionByCardIndex(3, 5));
        Assert.Equal(config.cardOriginPosition[8][7], config.GetCardPositionByCardIndex(3, 12));
        Assert.Contains("Warning: 手牌序号12超出手牌上限8", Logged);
    }
}
