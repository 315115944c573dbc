using QV.Core.Settings;

/// <summary>Where the hot update keeps its files, where it gets them from, and which versions there are.</summary>
public class HotfixSetting
{
    private const string ManifestExtension = "asset.manifest";
    private const string NoVersion = "0.0.0.0";

    private static HotfixSetting? _instance;

    /// <summary>Selects the device rows of the graphics settings, and the servers' folders.</summary>
    public static string platform = "Android";

    public string indexName = "index_Dev.txt";
    public string hashListName = "desc.bin";
    public string channelId = "Dev";
    public string versionFilePath => Folders.Persistent + "/Version.cfg";

    /// <summary>So many parts of a version decide.</summary>
    public int versionLength = 3;

    /// <summary>The installed patch.</summary>
    public string version = NoVersion;

    /// <summary>The program that the patch belongs to.</summary>
    public string packageVersion = NoVersion;

    public string downloadingVersion = NoVersion;
    public string serverPatchVersion = NoVersion;
    public string serverPackageVersion = NoVersion;

    /// <summary>Where the index of versions lies, given when the game is built. Without it there are no updates.</summary>
    public string serverIndex_l = Environment.GetEnvironmentVariable("LANTERNLINE_UPDATE_SERVER") ?? "";

    /// <summary>Asked when the first one doesn't answer.</summary>
    public string serverIndex_2 = Environment.GetEnvironmentVariable("LANTERNLINE_UPDATE_SERVER_2") ?? "";

    public string serverNotice_l = "";
    public string serverPatch_l = "";
    public string packageMD5 = "";
    public string patchMD5 = "";
    public string localPatchPath_l => Folders.Persistent + "/Patch/";
    public string tempDownloadPath_l => Folders.Persistent + "/Temp/";
    public string inPackageAssetsPath_l => Folders.Installed + "/";
    public string configFile = "Config/Config.data";

    public static HotfixSetting Instance => _instance ??= new HotfixSetting();

    /// <summary>Opens the bundles, where the build's own settings say that they are encrypted.</summary>
    public string? bundleKey
    {
        get => GameSetting.Instance.bundleKey is { Length: > 0 } key && GameSettings.Instance?.Encryption == true ? key : null;
        set => GameSetting.Instance.bundleKey = value ?? "";
    }

    public static bool IsManifest(string name) => name.EndsWith(ManifestExtension, StringComparison.Ordinal);

    public static void Destroy() => _instance = null;

    /// <summary>Reads the installed versions; a newer program than at the last start takes the place of the old one.</summary>
    public void ReadVersions()
    {
        (version, packageVersion, downloadingVersion) = File.Exists(versionFilePath) && File.ReadAllLines(versionFilePath) is [var patch, var package, var downloading, ..]
            ? (patch, package, downloading)
            : (Platform.Version, Platform.Version, Platform.Version);
        if (Tool.CheckVersion(Platform.Version, packageVersion))
            packageVersion = Platform.Version;
        GameSetting.Instance.version = version;
    }
}
