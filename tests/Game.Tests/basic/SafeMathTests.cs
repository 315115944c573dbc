namespace Game.Tests.basic;

public class SafeMathTests
{
    [Theory]
    [InlineData(-1, 1, 0)]
    [InlineData(15000, 15000, 22500)]
    [InlineData(-15000, 15000, -22500)]
    public void Products_are_cut_towards_zero(long a, long b, long expected) => Assert.Equal(expected, SafeMath.Multiplication(a, b));

    [Theory]
    [InlineData(10000, 0, 0)]
    [InlineData(10000, 3, 33333333)]
    [InlineData(15000, 20000, 7500)]
    [InlineData(-15000, 20000, -7500)]
    [InlineData(70000, -1, -700000000)]
    [InlineData(30000000000, 20000, 15000000000)]
    public void Quotients_are_cut_towards_zero_and_nothing_divides_by_zero(long a, long b, long expected) => Assert.Equal(expected, SafeMath.Division(a, b));

    [Fact]
    public void Conversions_cut_after_a_tiny_help()
    {
        Assert.Equal((12345, -2999, 0, 10000), (SafeMath.DoubleToSafeNumber(1.23456), SafeMath.DoubleToSafeNumber(-0.29999), SafeMath.DoubleToSafeNumber(0.00005), SafeMath.DoubleToSafeNumber(0.99999999)));
        Assert.Equal((1000, 3000), (SafeMath.FloatToSafeNumber(0.1f), SafeMath.DoubleToSafeNumber(0.3)));
        Assert.Equal((-10000, 10000, -1, 1), (SafeMath.Floor(-15000), SafeMath.Floor(15000), SafeMath.SafeNumberToInt(-15000), SafeMath.SafeNumberToInt(19999)));
        Assert.Equal((0.1234, -0.1234), (SafeMath.DecimalPlaceHandler(0.12349), SafeMath.DecimalPlaceHandler(-0.12349)));
        Assert.Equal(12345.6796875, SafeMath.SafeNumberToDouble(123456789));
    }

    [Theory]
    [InlineData(30, 5000)]
    [InlineData(-30, -5000)]
    [InlineData(210, -5000)]
    [InlineData(390, 5000)]
    [InlineData(180, 0)]
    [InlineData(270, -10000)]
    [InlineData(29.99999f, 4984)]
    [InlineData(359.99f, -17)]
    public void Sines_come_from_tenths_of_a_degree(float angle, long expected) => Assert.Equal(expected, SafeMath.GetSinSN(angle));

    [Theory]
    [InlineData(10000, 10000, 460000)]
    [InlineData(10000, 0, 0)]
    [InlineData(-10000, 0, -1800000)]
    [InlineData(0, 10000, 900000)]
    [InlineData(0, 0, 0)]
    [InlineData(10000, -10000, -460000)]
    [InlineData(-10000, 10000, 1340000)]
    [InlineData(-10000, -10000, -1340000)]
    [InlineData(17320, 10000, 300000)]
    [InlineData(10000, 5774, 310000)]
    [InlineData(10000, 1, 10000)]
    public void Directions_are_whole_degrees_rounded_up(long x, long z, long expected) => Assert.Equal(expected, SafeMath.GetRotationSNByXZ(x, z));

    [Fact]
    public void A_right_angle_is_ninety_degrees() => Assert.Equal(900000, SafeMath.GetRotationSN(10000, 0, 0, 10000));

    [Theory]
    [InlineData(1, new long[] { 2422, 5287, 8516, 9741, 7138, 9827, 6592, 4601 })]
    [InlineData(0, new long[] { 2345, 5758, 207, 7212, 8645, 7306, 5339, 3016 })]
    [InlineData(-1, new long[] { 7804, 1765, 7434, 219, 152 })]
    [InlineData(65537, new long[] { 2422, 5287, 8516 })]
    public void A_seed_gives_the_same_battle_everywhere(int seed, long[] expected)
    {
        SafeMath.SetRandomSeed(seed);
        Assert.Equal(expected, expected.Select(_ => SafeMath.RandomSN()));
    }

    [Fact]
    public void A_thousand_draws_match_across_threads_and_presentation_takes_none()
    {
        long[] Draw()
        {
            SafeMath.SetRandomSeed(42);
            return [.. Enumerable.Range(0, 1000).Select(_ => SafeMath.RandomSN() + (SafeMath.RandomUnsafe() < 0 ? 1 : 0))];
        }

        var here = Draw();
        var there = Array.Empty<long>();
        var thread = new Thread(() => there = Draw());
        thread.Start();
        thread.Join();
        Assert.Equal(here, there);
    }

    [Fact]
    public void A_roll_takes_one_number_whatever_the_chance()
    {
        SafeMath.SetRandomSeed(1);
        Assert.False(SafeMath.CountProbability(0, 10000));
        Assert.True(SafeMath.CountProbability(10000, 10000));
        Assert.Equal(8516, SafeMath.RandomSN());
    }
}
