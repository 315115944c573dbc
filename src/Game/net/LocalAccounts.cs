using System.Security.Cryptography;
using System.Text.Json;

/// <summary>The conductors who play on this machine. Of a pass phrase only a salted hash is kept.</summary>
public static class LocalAccounts
{
    private const int Rounds = 200_000;
    private const int Length = 32;

    private sealed record Account(string Salt, string Hash);

    private static string Path => System.IO.Path.Combine(Folders.Persistent, "accounts.json");

    /// <summary>Lets a conductor in; a new name gets the phrase that it came with.</summary>
    /// <returns>False when the phrase is not the name's.</returns>
    public static bool Enter(string name, string phrase)
    {
        var accounts = Read();
        if (accounts.TryGetValue(name, out var account))
            return CryptographicOperations.FixedTimeEquals(Hash(phrase, Convert.FromBase64String(account.Salt)), Convert.FromBase64String(account.Hash));
        var salt = RandomNumberGenerator.GetBytes(Length / 2);
        accounts[name] = new(Convert.ToBase64String(salt), Convert.ToBase64String(Hash(phrase, salt)));
        Directory.CreateDirectory(Folders.Persistent);
        File.WriteAllText(Path + ".new", JsonSerializer.Serialize(accounts));
        File.Move(Path + ".new", Path, overwrite: true);
        return true;
    }

    private static SortedDictionary<string, Account> Read() =>
        File.Exists(Path) ? JsonSerializer.Deserialize<SortedDictionary<string, Account>>(File.ReadAllText(Path)) ?? [] : [];

    private static byte[] Hash(string phrase, byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(phrase, salt, Rounds, HashAlgorithmName.SHA256, Length);
}
