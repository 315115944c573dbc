namespace Game.Tests.app;

/// <summary>What players change is saved with the change, so that it is there on another day.</summary>
public class SavedTests : StartedGameTest
{
    [Theory]
    [InlineData("Squads.Turn(20100001, 10000003)", "not Squads.Goes(20100001, 10000003)")]
    [InlineData("Squads.Lead(10000002)", "Squads.Chosen(20100001)[1] == 10000002")]
    [InlineData("Wardrobe.Wear(1, true)", "Wardrobe.IsWorn(1)")]
    public void What_was_changed_is_there_on_another_day(string change, string expected)
    {
        Lua("PlayerData.Enter('Hazel')");
        Assert.False((bool)Lua($"return {expected}")!);
        GameLoop.RunFor(0.1f);
        Lua(change);
        GameLoop.RunFor(0.1f);
        Assert.True((bool)Lua($"PlayerData.Enter('Hazel') return {expected}")!);
    }
}
