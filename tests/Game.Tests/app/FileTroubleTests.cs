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
}
