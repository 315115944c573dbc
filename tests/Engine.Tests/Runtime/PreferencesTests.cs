namespace Engine.Tests.Runtime;

public sealed class PreferencesTests : EngineTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lanternline").FullName;

    public PreferencesTests() => Folders.Persistent = _folder;

    public override void Dispose()
    {
        // Ends the last write, whose file Windows wouldn't delete.
        base.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Values_outlive_a_run_and_keys_keep_their_case()
    {
        Preferences.Set("languageType", 2);
        Preferences.Set("LanguageType", "中文");
        GameLoop.Frame(0);
        Preferences.ReadAgain();
        Assert.Equal(2, Preferences.GetInt("languageType"));
        Assert.Equal("中文", Preferences.GetText("LanguageType"));
        Assert.Equal(7, Preferences.GetInt("LanguageType", 7));
    }

    [Theory]
    [InlineData("Lanternline", "Lanternline")]
    [InlineData("Night/Train", "Night_Train")]
    public void Each_game_has_its_own_folder(string name, string folder) => Assert.Equal(folder, Path.GetFileName(Folders.OfProgram(name)));

    [Fact]
    public void A_run_killed_while_writing_leaves_the_last_good_state()
    {
        Preferences.Set("oil", 12);
        Preferences.Save();
        File.WriteAllText(Preferences.File + ".new", "{ \"oil\": 1");
        Preferences.ReadAgain();
        Assert.Equal(12, Preferences.GetInt("oil"));
    }

    [Fact]
    public void A_damaged_file_is_named_once_and_kept_aside()
    {
        File.WriteAllText(Preferences.File, "{ \"oil\": 12,");
        Assert.Equal(0, Preferences.GetInt("oil"));
        Preferences.Set("oil", 1);
        Preferences.Save();
        Assert.Contains(Preferences.File, Assert.Single(Logged));
        Assert.Equal("{ \"oil\": 12,", File.ReadAllText(Preferences.File + ".damaged"));
    }

    [Fact]
    public void Other_users_can_neither_read_them_nor_lock_the_folder()
    {
        if (OperatingSystem.IsWindows())
            return;
        Assert.True(FolderHold.Take());
        Preferences.Set("oil", 1);
        GameLoop.ShutDown();
        foreach (var file in new[] { Preferences.File, Path.Combine(_folder, "in-use") })
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
    }

    [Fact]
    public void A_second_instance_overwrites_nothing_of_the_first()
    {
        using (new FileStream(Path.Combine(_folder, "in-use"), FileMode.Create, FileAccess.ReadWrite, FileShare.None))
            Assert.False(FolderHold.Take());
        Preferences.Set("fullScreen", 1);
        File.WriteAllText(Preferences.File, "{ \"oil\": 12 }");
        GameLoop.Frame(0);
        Assert.Equal("{ \"oil\": 12 }", File.ReadAllText(Preferences.File));
    }
}
