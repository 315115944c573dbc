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

    public bool Fits(string phrase) => CryptographicOperations.FixedTimeEquals(HashOf(phrase, Convert.FromBase64String(Salt)), Convert.FromBase64String(Hash));

    private static byte[] HashOf(string phrase, byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(phrase, salt, Rounds, HashAlgorithmName.SHA256, Length);
}
