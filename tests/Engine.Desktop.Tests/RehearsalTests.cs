using Lanternline;

namespace Engine.Desktop.Tests;

public sealed class RehearsalTests
{
    [Fact]
    public void ReadsCommandsInOrderOfTheirTimes()
    {
        var (lines, expectsError, isFirstStart) = RehearsalLine.Read(["# a comment", "first start", "at 2 type a #b  # not typed", "", "at 1.5 move 960 540", "expect error", "at 1.5 press"]);
        Assert.True(expectsError && isFirstStart);
        Assert.Equal([("move", "960 540"), ("press", ""), ("type", "a")], lines.Select(line => (line.Name, line.Rest)));
    }

    [Theory]
    [InlineData("at 1 jump", "jump")]
    [InlineData("press", "at SECONDS")]
    [InlineData("at 1 move 960", "2 numbers")]
    [InlineData("at 1 key Nothing", "Nothing")]
    [InlineData("at 1 shot", "behind it")]
    public void NamesTheWrongLine(string line, string reason)
    {
        var failure = Assert.Throws<FormatException>(() => RehearsalLine.Read(["at 1 press", line]));
        Assert.Contains("line 2", failure.Message);
        Assert.Contains(reason, failure.Message);
    }

    [Theory]
    [InlineData(1920, 1080, 0, 0, 0, 1080)]
    [InlineData(960, 540, 1920, 1080, 960, 0)]
    [InlineData(1920, 1280, 960, 0, 960, 1180)]
    public void PlacesThePointerInWindowsOfEveryShape(int width, int height, float x, float y, float wantedX, float wantedY) =>
        Assert.Equal((wantedX, wantedY), Rehearsal.ToPixels(x, y, width, height));

    [Fact]
    public void PointerFollowsDisplayScaling() => Assert.Equal((200f, 1000f), WindowInput.ToPicture(100, 50, 960, 550, 1920, 1100));
}
