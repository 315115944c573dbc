using System.Security.Cryptography;

/// <summary>The credentials for logging in to the game server automatically: a random token, never a passphrase of the player's.</summary>
public static class ServerPass
{
    private const string NameKey = "serverName";
    private const string PassKey = "serverPass";
    private const string GuestNameKey = "guestName";
    private const string GuestPhraseKey = "guestPhrase";

    /// <summary>The name of the account that the token belongs to, or an empty text.</summary>
    public static string Name => Preferences.GetText(NameKey);

    public static string Pass => Preferences.GetText(PassKey);

    /// <summary>The passphrase of a guest's account, generated on first use; without it the guest can't log in again.</summary>
    public static string GuestPhrase => Kept(GuestPhraseKey, () => Convert.ToHexString(RandomNumberGenerator.GetBytes(16)));

    /// <param name="word">The name's first word; a number follows.</param>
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
