using System.Security.Cryptography;

/// <summary>The salt and hash of a pass phrase: enough to check a phrase, but not to recover it.</summary>
public sealed record PhraseShadow(string Salt, string Hash)
{
    private const int Rounds = 200_000;
    private const int Length = 32;

    public static PhraseShadow Of(string phrase)
    {
        var salt = RandomNumberGenerator.GetBytes(Length / 2);
        return new(Convert.ToBase64String(salt), Convert.ToBase64String(HashOf(phrase, salt)));
    }

    /// <summary>Whether salt and hash are well-formed.</summary>
    public bool IsWhole() => IsBase64(Salt, Length / 2) && IsBase64(Hash, Length);

    public bool Fits(string phrase) => CryptographicOperations.FixedTimeEquals(HashOf(phrase, Convert.FromBase64String(Salt)), Convert.FromBase64String(Hash));

    private static bool IsBase64(string? text, int length) =>
        text is not null && Convert.TryFromBase64String(text, new byte[text.Length], out var written) && written == length;

    private static byte[] HashOf(string phrase, byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(phrase, salt, Rounds, HashAlgorithmName.SHA256, Length);
}
