using System.Globalization;
using System.Text;

/// <summary>Writes numbers with sprites of digits within a text.</summary>
internal static class DigitPictures
{
    public static StringBuilder AppendDigits(this StringBuilder text, int number)
    {
        Span<char> digits = stackalloc char[11];
        number.TryFormat(digits, out var count, provider: CultureInfo.InvariantCulture);
        foreach (var digit in digits[..count])
            text.Append("<sprite=").Append(digit).Append('>');
        return text;
    }
}
