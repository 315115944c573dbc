namespace Engine.Tests.Animation;

public class CurveTests
{
    [Theory]
    [InlineData("0 1, 2 3", -1, 1)]
    [InlineData("0 1, 2 3", 1, 2)]
    [InlineData("0 1, 2 3", 9, 3)]
    [InlineData("0 0 0, 1 1 0", 0.25f, 0.15625f)]
    [InlineData("0 0 0 2, 1 0 -2 0", 0.5f, 0.5f)]
    [InlineData("0 4 0 Infinity, 1 9 0", 0.99f, 4)]
    [InlineData("", 1, 0)]
    public void A_curve_is_smooth_between_its_keys_and_steady_outside(string text, float time, float expected)
    {
        var curve = Curve.Parse(text);
        Assert.Equal(expected, curve.At(time), 1e-5f);
        Assert.Equal(expected, Curve.Parse(curve.ToString()).At(time), 1e-5f);
    }
}
