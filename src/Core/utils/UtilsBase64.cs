namespace QV.Core.Utils;

/// <summary>Base64 that can stand in an address: "-" and "_", and no "=" at the end.</summary>
public static class UtilsBase64
{
    /// <summary>The text is not valid Base64.</summary>
    public sealed class Base64Exception(string iMessage) : Exception(iMessage);

    public static string Base64Encode(byte[] iInput) =>
        Convert.ToBase64String(iInput).TrimEnd('=').Replace('+', '-').Replace('/', '_');

    public static byte[] Base64Decode(string iInput)
    {
        var text = iInput.Replace('-', '+').Replace('_', '/');
        return Convert.FromBase64String((text.Length % 4) switch
        {
            0 => text,
            2 => text + "==",
            3 => text + "=",
            _ => throw new Base64Exception("Illegal base64 string!"),
        });
    }
}
