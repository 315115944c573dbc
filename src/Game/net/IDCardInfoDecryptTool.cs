using System.Text.RegularExpressions;

/// <summary>Decrypts names and identity card numbers, with keys that are set when the game is built. The game doesn't use this.</summary>
public static class IDCardInfoDecryptTool
{
    private const int NumberParts = 3;

    public static string DEFINE_SECRET_KEY1 = Environment.GetEnvironmentVariable("LANTERNLINE_CARD_KEY_1") ?? "0123456789";
    public static string DEFINE_SECRET_KEY2 = Environment.GetEnvironmentVariable("LANTERNLINE_CARD_KEY_2") ?? "0123456789";
    public static int DEFINE_SECRET_DRIFT = int.Parse(Environment.GetEnvironmentVariable("LANTERNLINE_CARD_SHIFT") ?? "0");

    /// <summary>The card's number.</summary>
    public static string DefineDecryptIdCard(string encryptText)
    {
        var mixed = new char[12];
        for (var i = 0; i < mixed.Length; i++)
            mixed[i] = encryptText[(i % NumberParts) switch { 0 => 8, 1 => 0, _ => 4 } + i / NumberParts];
        var text = encryptText[15..] + new string(mixed) + encryptText[12..15];
        // The halves use one alphabet each, and only every other letter is a digit.
        var turned = string.Concat(text.Take(18).Select((letter, i) =>
            (i < 9) == (i % 2 == 0) ? Swap(letter) : Forward(i < 9 ? DEFINE_SECRET_KEY1 : DEFINE_SECRET_KEY2, letter)));
        var digits = Enumerable.Range(0, 17).Select(i => i % 2 == 0
            ? Back(DEFINE_SECRET_KEY1, turned[1 + i / 2])
            : Back(DEFINE_SECRET_KEY2, turned[10 + i / 2]));
        return string.Concat(digits) + turned[0];
    }

    public static string DefineDecryptCardName(string encryptText)
    {
        var (length, part) = (encryptText.Length, encryptText.Length / 4);
        if (length % 4 != 0)
            throw new ArgumentException("The text is incomplete.");
        var text = string.Concat(encryptText.Select((letter, i) =>
            char.IsAsciiDigit(letter) ? Forward(i < length / 2 ? DEFINE_SECRET_KEY1 : DEFINE_SECRET_KEY2, letter) : letter));
        var mixed = string.Concat(Enumerable.Range(0, length).Select(i => text[(i % 4) switch { 0 => 0, 1 => 2, 2 => 1, _ => 3 } * part + i / 4]));
        var codes = Digits(DEFINE_SECRET_KEY1, mixed[(length / 2)..]) + Digits(DEFINE_SECRET_KEY2, mixed[..(length / 2)]);
        return ConvertUnicodeToChinese(string.Concat(Enumerable.Range(0, part).Select(i => "\\u" + codes.Substring(i * 4, 4))));
    }

    /// <summary>Replaces escapes such as "\u706f" by their characters.</summary>
    public static string ConvertUnicodeToChinese(string unicodeText) => Regex.Unescape(unicodeText);

    private static string Digits(string key, string text) => string.Concat(text.Select(letter => key.Contains(letter) ? Back(key, letter) : Swap(letter).ToString()));

    private static char Forward(string key, char digit) => key[digit - '0'];

    private static string Back(string key, char letter)
    {
        var digit = key.IndexOf(letter) - DEFINE_SECRET_DRIFT;
        return (digit < 0 ? digit + 10 : digit).ToString();
    }

    private static char Swap(char letter) => char.IsUpper(letter) ? char.ToLowerInvariant(letter) : char.ToUpperInvariant(letter);
}
