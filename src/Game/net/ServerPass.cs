using System.Security.Cryptography;

/// <summary>What lets this machine in at the game server without asking: a pass of its own, never a phrase that somebody chose.</summary>
public static class ServerPass
{
    private const string NameKey = "serverName";
    private const string PassKey = "serverPass";
    private const string GuestNameKey = "guestName";
    private const string GuestPhraseKey = "guestPhrase";

    /// <summary>The conductor who may come in, or no name.</summary>
    public static string Name => Preferences.GetText(NameKey);

    public static string Pass => Preferences.GetText(PassKey);

    /// <summary>Made when it is first asked for, and a guest's only way back.</summary>
    public static string GuestPhrase => Kept(GuestPhraseKey, () => Convert.ToHexString(RandomNumberGenerator.GetBytes(16)));

    /// <param name="word">How a guest is called who has no name yet; a number follows.</param>
    public static string GuestName(string word) => Kept(GuestNameKey, () => $"{word} {RandomNumberGenerator.GetInt32(100_000, 1_000_000)}");

    public static void Keep(string name, string pass)
    {
        Preferences.Set(NameKey, name);
        Preferences.Set(PassKey, pass);
    }

    public static void Forget()
    {
        Preferences.Delete(NameKey);
        Preferences.Delete(PassKey);
    }

    private static string Kept(string key, Func<string> make)
    {
        if (Preferences.GetText(key) is { Length: > 0 } known)
            return known;
        var made = make();
        Preferences.Set(key, made);
        return made;
    }
}
