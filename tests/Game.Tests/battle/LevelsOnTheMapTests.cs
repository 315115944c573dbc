namespace Game.Tests.battle;

/// <summary>Levels and chapters where there is no battle.</summary>
public sealed class LevelsOnTheMapTests : StartedGameTest
{
    [Fact]
    public void Who_asks_for_a_panel_that_isnt_there_hears_it()
    {
        var heard = new List<Exception>();
        foreach (var level in Partner.Factory<LevelFactory>().GetFactoryData().idCN2IdDic.Values)
            Partner.Factory<LevelFactory>().Produce(level)!.OnApply(null, null, null, null, (_, failure) => heard.Add(failure));
        Assert.All(heard, failure => Assert.Contains("UI/Squads/Squads", failure.Message));
        Assert.NotEmpty(heard);
        GameLoop.RunFor(1);
        Assert.DoesNotContain(Logged, line => line.StartsWith("Exception"));
    }
}
