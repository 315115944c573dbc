namespace Game.Tests.basic;

public class FormulaTests
{
    [Theory]
    [InlineData("12345", 12345)]
    [InlineData("-5*20000", -10)]
    [InlineData("(10000+20000)*30000", 90000)]
    [InlineData("10-5-3", 8)]
    [InlineData("10-5+3", 8)]
    [InlineData("10+5-3", 12)]
    [InlineData("100/10/2", 20)]
    [InlineData("10*20000/30000", 6)]
    [InlineData("10/20000*30000", 15)]
    [InlineData("(-50000+30000)", -20000)]
    [InlineData("20000*(-50000+30000)", -40000)]
    [InlineData("(10+(20*30000))", 70)]
    [InlineData("（10000+10000）*10000", 20000)]
    [InlineData("（-20000*30000）", -60000)]
    [InlineData("1.5", 0)]
    [InlineData("ab", 0)]
    [InlineData("((10000))", 10000)]
    [InlineData("(10000/(30000-10000))", 5000)]
    [InlineData("20000*(60000/(10000+(-(-20000)-10000)))", 60000)]
    [InlineData("(10000+20000)*(50000-(10000+20000))", 60000)]
    [InlineData("20000 * ( 10000 + 5000 )", 30000)]
    public void Formulas_are_right_associative(string text, long value) =>
        Assert.Equal(value, new ComputeExpression().AddNode(text).GetValueSN());

    [Theory]
    [InlineData("3*-2")]
    [InlineData("3*")]
    [InlineData("a")]
    public void A_missing_number_is_an_error(string text) =>
        Assert.Throws<ArgumentOutOfRangeException>(() => new ComputeExpression().AddNode(text));

    [Theory]
    [InlineData("(10000/(30000-10000)")]
    [InlineData("10000/30000)-10000")]
    [InlineData("(10000)(20000)")]
    public void A_stray_bracket_is_an_error(string text) =>
        Assert.Throws<InvalidOperationException>(() => new ComputeExpression().AddNode(text));
}
