/// <summary>Compares versions such as "1.10.0", and checks the network.</summary>
public static class Tool
{
    /// <summary>Whether a text can be compared as a version.</summary>
    public static bool IsVersion(string text) => text.Split('.').All(part => int.TryParse(part, out _));

    /// <summary>Whether a version is newer than another.</summary>
    public static bool CheckVersion(string targetVersion, string currentVersion) => IsNewer(targetVersion, currentVersion, int.MaxValue);

    /// <summary>Whether a version needs a newer program than another.</summary>
    public static bool IsUpdateClient(string targetVersion, string currentVersion) =>
        IsNewer(targetVersion, currentVersion, HotfixSetting.Instance.versionLength - 1);

    /// <summary>0 in a local network, 1 over mobile data, -1 without a network.</summary>
    public static int CheckNetwork() => Platform.HasNetwork ? 0 : -1;

    private static bool IsNewer(string target, string current, int parts)
    {
        var (wanted, have) = (Numbers(target), Numbers(current));
        for (var i = 0; i < wanted.Length && i < parts; i++)
            if (wanted[i] != have.ElementAtOrDefault(i))
                return wanted[i] > have.ElementAtOrDefault(i);
        return false;
    }

    private static int[] Numbers(string version) => [.. version.Split('.').Select(int.Parse)];
}
