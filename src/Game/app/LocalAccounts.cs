using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

/// <summary>The conductors who play on this machine. A name is enough to board; a pass phrase is optional and stored as a salted hash.</summary>
public static class LocalAccounts
{
    private const int Length = 32;
    private const string KeptName = "username";
    private const string KeptPass = "boardingPass";

    // What Chinese input methods write for a key, besides characters that are only wider
    private static readonly (string Written, string Key)[] Signs =
    [
        ("——", "_"), ("……", "^"), ("￥", "$"), ("¥", "$"), ("。", "."), ("、", "\\"), ("·", "`"),
        ("‘", "'"), ("’", "'"), ("“", "\""), ("”", "\""), ("【", "["), ("】", "]"), ("《", "<"), ("》", ">"),
    ];

    /// <param name="Pass">The hash of the pass with which the conductor boards without the phrase, or none.</param>
    private sealed record Account(string Salt, string Hash, string? Pass = null);

    private static string Path => System.IO.Path.Combine(Folders.Persistent, "accounts.json");

    /// <summary>Who has boarded here.</summary>
    public static string[] Names => [.. Read().Keys];

    /// <summary>The name of the conductor who may board without the phrase, or an empty text.</summary>
    public static string Kept => Read().GetValueOrDefault(Preferences.GetText(KeptName))?.Pass is { } pass && pass == HashOfPass(Preferences.GetText(KeptPass))
        ? Preferences.GetText(KeptName)
        : "";

    /// <summary>The typed name, if it is known exactly so; a new one without what nobody sees: spaces around it, and accents as signs of their own.</summary>
    public static string NameOf(string typed) => Names.Append(ServerPass.Name).Contains(typed) ? typed : typed.Trim().Normalize();

    /// <summary>The phrase by the keys that were pressed for it: its field doesn't show whether an input method was on.</summary>
    public static string PhraseOf(string typed) =>
        Signs.Aggregate(typed, static (phrase, sign) => phrase.Replace(sign.Written, sign.Key)).Normalize(NormalizationForm.FormKC);

    /// <summary>Whether this machine has accounts, but none of this name.</summary>
    public static bool IsStranger(string name) => Read() is { Count: > 0 } accounts && !accounts.ContainsKey(name);

    /// <summary>Checks a conductor's phrase; a new name is registered with it. For a conductor who has none, every phrase is right.</summary>
    /// <returns>False when the phrase is wrong.</returns>
    public static bool Enter(string name, string phrase)
    {
        if (!Read().TryGetValue(name, out var account))
        {
            Choose(name, phrase);
            return true;
        }
        var shadow = new PhraseShadow(account.Salt, account.Hash);
        return new[] { phrase, PhraseOf(phrase), "" }.Distinct().Any(shadow.Fits);
    }

    /// <summary>
    /// Sets a conductor's phrase; with an empty one the name is enough. It is only a courtesy among those who share this machine, so
    /// a lost one may be replaced.
    /// </summary>
    public static void Choose(string name, string phrase)
    {
        var accounts = Read();
        var shadow = PhraseShadow.Of(PhraseOf(phrase));
        accounts[name] = new(shadow.Salt, shadow.Hash);
        Write(accounts);
    }

    /// <summary>Remembers a conductor who has just signed in: this machine keeps a pass of its own, never the phrase.</summary>
    public static void Keep(string name)
    {
        var accounts = Read();
        var pass = Convert.ToBase64String(RandomNumberGenerator.GetBytes(Length));
        accounts[name] = accounts[name] with { Pass = HashOfPass(pass) };
        Write(accounts);
        Preferences.Set(KeptName, name);
        Preferences.Set(KeptPass, pass);
    }

    public static void Forget()
    {
        Preferences.Delete(KeptName);
        Preferences.Delete(KeptPass);
    }

    private static SortedDictionary<string, Account> Read() =>
        EntryFile.Read<Account>(Path, static account => new PhraseShadow(account.Salt, account.Hash).IsWhole());

    private static void Write(SortedDictionary<string, Account> accounts) => KeptFile.WriteSurely(Path, () => JsonSerializer.Serialize(accounts));

    // A pass is random and as long as its hash, so it needs neither a salt nor many rounds.
    private static string HashOfPass(string pass) => Convert.ToBase64String(SHA256.HashData(Encoding.UTF8.GetBytes(pass)));
}
