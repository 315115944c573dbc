namespace QV.Core.Utils;

/// <summary>URL-safe Base64: with "-" and "_", and without padding.</summary>
public static class UtilsBase64
{
    /// <summary>The text is not valid Base64.</summary>
    public sealed class Base64Exception(string message) : Exception(message);

    public static string Base64Encode(byte[] input) =>
        Convert.ToBase64String(input).TrimEnd('=').Replace('+', '-').Replace('/', '_');

    public static byte[] Base64Decode(string input)
    {
        var text = input.Replace('-', '+').Replace('_', '/');
        return Convert.FromBase64String((text.Length % 4) switch
        {
            0 => text,
            2 => text + "==",
            3 => text + "=",
            _ => throw new Base64Exception("Illegal base64 string!"),
        });
    }
}
