using QV.Core.Settings;

/// <summary>The folders, servers and versions of the hot update.</summary>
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

    /// <summary>The number of parts of a version that are compared.</summary>
    public int versionLength = 3;

    /// <summary>The version of the installed patch.</summary>
    public string version = NoVersion;

    /// <summary>The version of the program.</summary>
    public string packageVersion = NoVersion;

    public string downloadingVersion = NoVersion;
    public string serverPatchVersion = NoVersion;
    public string serverPackageVersion = NoVersion;

    /// <summary>The address of the index of versions, set when the game is built. Without it there are no updates.</summary>
    public string serverIndex_l = Environment.GetEnvironmentVariable("LANTERNLINE_UPDATE_SERVER") ?? "";

    /// <summary>The fallback when the first one doesn't answer.</summary>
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

    /// <summary>The encryption key of the bundles, or null when this build doesn't encrypt them.</summary>
    public string? bundleKey
    {
        get => GameSetting.Instance.bundleKey is { Length: > 0 } key && GameSettings.Instance?.Encryption == true ? key : null;
        set => GameSetting.Instance.bundleKey = value ?? "";
    }

    public static bool IsManifest(string name) => name.EndsWith(ManifestExtension, StringComparison.Ordinal);

    public static void Destroy() => _instance = null;

    /// <summary>Reads the installed versions, which another program may have written. A damaged file counts as missing.</summary>
    public void ReadVersions()
    {
        packageVersion = Platform.Version;
        (version, downloadingVersion) = File.Exists(versionFilePath) && File.ReadAllLines(versionFilePath) is [var patch, _, var downloading, ..] && Tool.IsVersion(patch)
            ? (patch, downloading)
            : (Platform.Version, Platform.Version);
        GameSetting.Instance.version = version;
    }
}
