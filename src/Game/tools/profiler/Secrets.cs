using System.Text.RegularExpressions;

/// <summary>Knows by their names what must not stand in a dump: keys, salts, phrases and passes.</summary>
internal static partial class Secrets
{
    public static bool IsSecret(string name) => Names().IsMatch(name);

    [GeneratedRegex("password|phrase|salt|token|secret|code$|key\\d*(>k__BackingField)?$", RegexOptions.IgnoreCase)]
    private static partial Regex Names();
}
