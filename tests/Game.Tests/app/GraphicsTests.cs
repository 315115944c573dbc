using Plume;

namespace Game.Tests.app;

/// <summary>What a player chooses for the picture counts, and is there again.</summary>
public class GraphicsTests : StartedGameTest
{
    [Fact]
    public void Choices_outlast_the_next_reading_of_the_settings()
    {
        Lua("PlayerData.Enter('Quill') PlayerData.SetGuide(99)");
        Lua("Panels():Open('UI/Settings/Settings')");
        GameLoop.RunFor(1);
        var window = Panels.GetPanel("UI/Settings/Settings")!.Owner.Find("Group_Window")!;
        foreach (var name in new[] { "Rate", "Texture", "Bloom" })
            window.Find($"Group_{name}/Btn_Less")!.Get<UIBtn>()!.BtnClick();
        var settings = GameSetting.Instance;
        var chosen = (settings.currentVisualTrainFPS, settings.currentTextureLimit, settings.currentVisualBloom);
        settings.currentTextureLimit = settings.currentVisualBloom = -1;
        settings.LoadPlayerSetting();
        Assert.Equal((0, 2, chosen.currentVisualBloom), (settings.currentVisualTrainFPS, settings.currentTextureLimit, settings.currentVisualBloom));
        Assert.Equal((30, 0), (Screen.TargetFrameRate, Quality.TextureLimit));
        AssertNothingFailed();
    }

    [Fact]
    public void What_is_chosen_at_the_title_counts_for_the_next_player_who_boards_and_only_for_him()
    {
        Lua("PlayerData.Enter('Tam') PlayerData.Enter('Quill') CS.GameSetting.Instance:SetVisualQuality(0, false)");
        GameLoop.RunFor(0.1f);
        Lua("PlayerData.ClearLua() CS.GameSetting.Instance:LoadPlayerSetting() Panels():Open('UI/Settings/Settings')");
        GameLoop.RunFor(1);
        Panels.GetPanel("UI/Settings/Settings")!.Owner.Find("Group_Window/Group_Rate/Btn_Less")!.Get<UIBtn>()!.BtnClick();
        foreach (var (player, picture) in new[] { ("Quill", (0, 30)), ("Tam", (4, 60)), ("Quill", (0, 30)) })
        {
            Lua($"PlayerData.Enter('{player}')");
            Assert.Equal(picture, (GameSetting.Instance.currentVisualQuality, Screen.TargetFrameRate));
        }
        AssertNothingFailed();
    }

    // The background of the second fight is a scene of its own.
    [Theory]
    [InlineData(20100001)]
    [InlineData(20100011)]
    public void Pictures_are_coarser_in_a_fight_and_fine_again_after_it(int level)
    {
        Lua("PlayerData.Enter('')");
        GameSetting.Instance.SetTextureLimit(0, true);
        GameSetting.Instance.SavePlayerConfig();
        Lua($"{Experienced}Battles.Start({level})");
        GameLoop.RunFor(4);
        Assert.Equal(("BattleMain", 2), (CBus.Instance.currentScene, Quality.TextureLimit));
        Lua("Travel('Main', 'Pinewatch', 'Saltlamp')");
        GameLoop.RunFor(4);
        Assert.Equal(("Main", 0), (CBus.Instance.currentScene, Quality.TextureLimit));
        AssertNothingFailed();
    }
}
