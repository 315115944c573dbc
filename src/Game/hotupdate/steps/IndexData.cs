/// <summary>A line of the index: which versions the servers offer to which programs.</summary>
public class IndexData
{
    private const string Any = "*";
    private const int LeastFields = 9;

    public string platform = "";
    public string channel = "";
    public string[] clientPackageVersion = [];
    public string[] clientPatchVersion = [];
    public string serverPackageVersion = "";
    public string serverPatchVersion = "";

    /// <summary>The game server's address and port.</summary>
    public string serverIpPort = "";

    public string noticeURL_l = "";
    public string staticURL_l = "";
    public string packageMD5 = "";
    public string patchMD5 = "";
    public bool isResetApp;

    /// <summary>A hot patch, packed and signed.</summary>
    public string ruzu = "";

    /// <summary>The whole line without white space, for the log.</summary>
    public string rawString = "";

    /// <summary>Parses an index; comments and lines with too few fields are ignored.</summary>
    public static List<IndexData> AnalysisIndex(string text) =>
        [.. text.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries).Where(line => !line.StartsWith("//", StringComparison.Ordinal)).Select(Read).OfType<IndexData>()];

    public static string[] SplitVersion(string text) => text.Split('.');

    /// <summary>The first line that matches a program, or null.</summary>
    public static IndexData? Match(List<IndexData> entries, string platform, string channelId, string packageVersion, string patchVersion)
    {
        var (package, patch) = (SplitVersion(packageVersion), SplitVersion(patchVersion));
        return entries.Find(entry => (entry.platform == Any || entry.platform == platform) && (entry.channel == Any || entry.channel == channelId) &&
            Serves(entry.clientPackageVersion, package) && Serves(entry.clientPatchVersion, patch));
    }

    private static bool Serves(string[] wanted, string[] version)
    {
        var length = HotfixSetting.Instance.versionLength;
        return wanted[0] == Any || wanted.Take(length).SequenceEqual(version.Take(length));
    }

    private static IndexData? Read(string line)
    {
        var fields = line.Split(',', StringSplitOptions.TrimEntries);
        if (fields.Length < LeastFields)
            return null;
        string Optional(int place) => fields.ElementAtOrDefault(place) ?? "";
        return new()
        {
            platform = fields[0],
            channel = fields[1],
            clientPackageVersion = SplitVersion(fields[2]),
            clientPatchVersion = SplitVersion(fields[3]),
            serverPackageVersion = fields[4],
            serverPatchVersion = fields[5],
            serverIpPort = fields[6],
            noticeURL_l = Folder(fields[7]),
            staticURL_l = Folder(fields[8]),
            packageMD5 = Optional(9),
            patchMD5 = Optional(10),
            isResetApp = Optional(11) is { Length: > 0 } reset && bool.Parse(reset),
            ruzu = Optional(12),
            rawString = string.Concat(line.Where(letter => !char.IsWhiteSpace(letter))),
        };
    }

    private static string Folder(string address) => address.EndsWith('/') ? address : address + "/";
}
