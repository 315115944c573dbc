namespace Engine;

/// <summary>Where the program was installed and where it may write.</summary>
public static class Folders
{
    /// <summary>The environment variable that sets another folder for everything that the game writes.</summary>
    public const string Variable = "LANTERNLINE_HOME";

    private static string? _persistent;

    /// <summary>The one folder that the game writes to; without a slash at its end.</summary>
    public static string Persistent
    {
        get => _persistent ??= Choose();
        set => _persistent = value;
    }

    /// <summary>The folder with the shipped content: beside the program, or the output folder of a checkout.</summary>
    public static string Installed { get; set; } = FindContent();

    /// <summary>The folder for a program's own files among the user's application data.</summary>
    public static string OfProgram(string name)
    {
        // XDG_DATA_HOME or ~/.local/share, %LOCALAPPDATA%, ~/Library/Application Support. It may not exist yet.
        var root = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        if (root == "")
            root = Path.GetTempPath();
        // On Windows, no folder may be called "Night Train: The Way Back".
        return Path.Combine(root, string.Join('_', name.Split(Path.GetInvalidFileNameChars())));
    }

    private static string FindContent()
    {
        var program = AppContext.BaseDirectory.TrimEnd('/', '\\');
        if (Directory.Exists(Path.Combine(program, "Asset")))
            return program;
        for (var place = program; place is not null; place = Path.GetDirectoryName(place))
            if (Directory.Exists(Path.Combine(place, "out", "Asset")))
                return Path.Combine(place, "out");
        return program;
    }

    private static string Choose() =>
        Environment.GetEnvironmentVariable(Variable) is { Length: > 0 } chosen ? Path.GetFullPath(chosen) : OfProgram(Platform.Product);
}
