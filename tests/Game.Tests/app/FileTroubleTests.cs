using Fights;
using Plume;

namespace Game.Tests.app;

/// <summary>Files that can't be read or written: the player hears of it, and nothing is lost.</summary>
public class FileTroubleTests : StartedGameTest
{
    private static string? Asked => Panels.GetPanel("UI/Common/Prompt") is { Owner: { Active: true } prompt }
        ? string.Join('\n', prompt.GetAllBelow<Label>().Select(label => label.Text))
        : null;

    [Fact]
    public void A_folder_that_is_locked_is_told_of_once_and_written_to_when_it_opens()
    {
        // A folder in the file's place fails like a disk that is full.
        var inTheWay = Directory.CreateDirectory(Preferences.File + ".new");
        Preferences.Set("oil", 12);
        Assert.Null(Asked);
        GameLoop.RunFor(3);
        Assert.Contains(Preferences.File, Asked);
        Assert.Single(Logged, line => line.StartsWith("Error"));
        inTheWay.Delete();
        GameLoop.RunFor(10);
        Assert.Contains("\"oil\": 12", File.ReadAllText(Preferences.File));
    }

    [Fact]
    public void Damaged_accounts_are_kept_aside()
    {
        var accounts = Path.Combine(Home, "accounts.json");
        File.WriteAllText(accounts, "{ \"Hazel\": { \"Sal");
        Assert.True(LocalAccounts.Enter("Tam", "lamp"));
        GameLoop.RunFor(3);
        Assert.Contains(accounts + ".damaged", Asked);
        Assert.Contains("Hazel", File.ReadAllText(accounts + ".damaged"));
        Assert.Contains("Tam", File.ReadAllText(accounts));
    }

    [Theory]
    [InlineData("\"Salt\":\"", "\"Salt\":\"!")]
    [InlineData("\"Salt\":\"", "\"Salt\":")]
    [InlineData("\"Hash\":\"", "\"Hash\":{\"")]
    public void One_wrong_letter_harms_nobody_else(string right, string wrong)
    {
        var accounts = Path.Combine(Home, "accounts.json");
        Assert.True(LocalAccounts.Enter("Hazel", "lamp"));
        Assert.True(LocalAccounts.Enter("Tam", "oil"));
        var text = File.ReadAllText(accounts);
        var place = text.IndexOf(right);
        File.WriteAllText(accounts, text[..place] + wrong + text[(place + right.Length)..]);
        Assert.True(LocalAccounts.Enter("Tam", "oil"));
        Assert.False(LocalAccounts.Enter("Tam", "lamp"));
        Assert.True(LocalAccounts.IsStranger("Hazel"));
        GameLoop.RunFor(3);
        Assert.Contains(accounts + ".damaged", Asked);
        Assert.Contains("Hazel", File.ReadAllText(accounts + ".damaged"));
    }

    [Fact]
    public void What_was_bought_while_the_disk_was_full_is_there_after_the_next_start()
    {
        Lua("PlayerData.Enter('Hazel')");
        var file = Assert.Single(Directory.GetFiles(Path.Combine(Home, "players")));
        var inTheWay = Directory.CreateDirectory(file + ".new");
        Lua("PlayerData.Give(11400004, 7)");
        var owned = Lua("return PlayerData.Num(11400004)");
        GameLoop.RunFor(3);
        Assert.NotNull(World.Find("Unsaved"));
        Lua("PlayerData.Enter('Hazel')");
        Assert.Equal(owned, Lua("return PlayerData.Num(11400004)"));
        inTheWay.Delete();
        GameLoop.RunFor(12);
        Assert.Null(World.Find("Unsaved"));
        Restart();
        Directory.Delete(Path.Combine(Home, "Patch"));
        StartedGame.Start(Home);
        Lua("PlayerData.Enter('Hazel')");
        Assert.Equal(owned, Lua("return PlayerData.Num(11400004)"));
    }

    [Theory]
    [InlineData("items", "nil")]
    [InlineData("roles", "{ ['10000001'] = 3 }")]
    [InlineData("station", "10600001")]
    [InlineData("trip", "{ fuel = 'endless' }")]
    public void A_save_that_scripts_would_fail_on_is_put_aside(string part, string value)
    {
        Lua($"PlayerData.Enter('Hazel') PlayerData.ServerData.{part} = {value} PlayerData.Save() PlayerData.ClearLua()");
        var file = Assert.Single(Directory.GetFiles(Path.Combine(Home, "players")));
        File.WriteAllText(file, File.ReadAllText(file).Replace("\"endless\"", "1e999"));
        Lua("PlayerData.Enter('Hazel') Travel('Main', 'Viaduct', PlayerData.ServerData.station)");
        GameLoop.RunFor(6);
        Assert.Contains(file + ".damaged", Asked);
        Assert.Single(Logged, static line => line.StartsWith("Error") || line.StartsWith("Exception"));
    }
}
