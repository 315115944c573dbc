namespace Game.Tests.battle;

/// <summary>Levels and chapters outside a battle.</summary>
public sealed class LevelsOnTheMapTests : StartedGameTest
{
    [Fact]
    public void A_level_of_the_map_asks_who_goes()
    {
        Lua("PlayerData.Enter('') PlayerData.SetGuide(99) Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(4);
        Partner.Factory<LevelFactory>().Produce(20100003)!.OnApply(null, null, null, null, null);
        GameLoop.RunFor(1);
        Assert.True(Panels.IsPanelOpened("UI/Squads/Squads"));
        AssertNothingFailed();
    }

    [Fact]
    public void Who_asks_for_a_panel_that_isnt_there_hears_it()
    {
        Exception? heard = null;
        Level.OpenPanel(Partner.Factory<LevelFactory>().Produce(20100003)!, "UI/Nowhere", "", (_, failure) => heard = failure);
        Assert.Contains("UI/Nowhere", heard!.Message);
    }

    [Fact]
    public void The_sea_on_the_map_ends_at_its_coast()
    {
        Lua("PlayerData.Enter('') PlayerData.SetGuide(99) Travel('Main', 'Saltlamp', 'Saltlamp')");
        GameLoop.RunFor(4);
        Panels.GetPanel("UI/MainUI/MainUI")!.Owner.GetAllBelow<Plume.UIBtn>().First(button => button.Owner.Name == "Btn_Battle").BtnClick();
        GameLoop.RunFor(2);
        var sea = World.FindFirst<PolygonExtention>()!;
        var camera = World.FindAll<Camera>().First(camera => camera.Owner.Name == "WorldCamera");
        bool IsSea(float x, float y) => camera.WorldToScreen(sea.Owner.ToWorldPoint(new(x, y, 0))) is var seen && sea.IsRaycastLocationValid(new(seen.x, seen.y));
        Assert.Equal((true, true, false), (IsSea(-900, 0), IsSea(-570, 40), IsSea(-570, -180)));
        AssertNothingFailed();
    }
}
