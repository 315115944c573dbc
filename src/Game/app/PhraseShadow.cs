using System.Security.Cryptography;

/// <summary>What is kept of a pass phrase: enough to know it again, and nothing to read it from.</summary>
public sealed record PhraseShadow(string Salt, string Hash)
{
    private const int Rounds = 200_000;
    private const int Length = 32;

    public static PhraseShadow Of(string phrase)
    {
        var salt = RandomNumberGenerator.GetBytes(Length / 2);
        return new(Convert.ToBase64String(salt), Convert.ToBase64String(HashOf(phrase, salt)));
    }

    /// <summary>Whether there is anything that a phrase could fit.</summary>
    public bool IsWhole() => IsBase64(Salt, Length / 2) && IsBase64(Hash, Length);

    public bool Fits(string phrase) => CryptographicOperations.FixedTimeEquals(HashOf(phrase, Convert.FromBase64String(Salt)), Convert.FromBase64String(Hash));

    private static bool IsBase64(string? text, int length) =>
        text is not null && Convert.TryFromBase64String(text, new byte[text.Length], out var written) && written == length;

    private static byte[] HashOf(string phrase, byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(phrase, salt, Rounds, HashAlgorithmName.SHA256, Length);
}
