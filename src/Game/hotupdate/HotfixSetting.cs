/// <summary>Where the hot update keeps its files, and which platform's data it takes.</summary>
public class HotfixSetting
{
    private static HotfixSetting? _instance;

    public static HotfixSetting Instance => _instance ??= new HotfixSetting();

    /// <summary>Selects the device rows of the graphics settings.</summary>
    public static string platform = "Android";

    public string localPatchPath_l => Folders.Persistent + "/Patch/";

    public string hashListName = "desc.bin";

    /// <summary>Says which version is installed.</summary>
    public string versionFilePath => Folders.Persistent + "/Version.cfg";

    /// <summary>Opens encrypted bundles; a build setting.</summary>
    public string bundleKey { get => GameSetting.Instance.bundleKey; set => GameSetting.Instance.bundleKey = value; }

    public static bool IsManifest(string name) => name.EndsWith(".manifest", StringComparison.Ordinal);
}
