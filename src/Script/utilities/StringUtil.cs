namespace as3.mx.utils;

/// <summary>Small help with texts.</summary>
public class StringUtil
{
    public static bool isWhitespace(string? character) => character is " " or "\t" or "\r\n" or "\n" or "\f";

    public static string repeat(string? str, int n) => string.Concat(Enumerable.Repeat(str, System.Math.Max(n, 0)));

    /// <summary>Removes a text wherever it stands.</summary>
    public static string restrict(string str, string restrict) => str.Replace(restrict, "");

    public static string substitute(string str, params object?[] rest) => string.Format(CultureInfo.InvariantCulture, str, rest);

    public static string? trim(string? str) => str?.Trim();

    public static string trimArrayElements(string value, string delimiter) => value.Trim();
}
