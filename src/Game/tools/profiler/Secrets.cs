using System.Text.RegularExpressions;

/// <summary>Recognises fields by name that must not appear in a dump, such as keys, salts, passphrases and tokens.</summary>
internal static partial class Secrets
{
    public static bool IsSecret(string name) => Names().IsMatch(name);

    [GeneratedRegex("password|phrase|salt|token|secret|code$|key\\d*(>k__BackingField)?$", RegexOptions.IgnoreCase)]
    private static partial Regex Names();
}
