/// <summary>What each player of this machine owns, as the scripts write it.</summary>
public static class LocalPlayers
{
    private static PlayerFiles Files => new(Path.Combine(Folders.Persistent, "players"));

    /// <summary>What was written last, or none.</summary>
    public static string? Read(string name) => Files.Read(name);

    public static void Write(string name, string text) => Files.Write(name, text);

    public static void Forget(string name) => Files.Forget(name);
}
