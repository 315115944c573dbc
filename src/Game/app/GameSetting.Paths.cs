public partial class GameSetting
{
    private string _luaFileAddress = Folders.Persistent + "/Patch/Script/";
    private string _binConfigFileAddress = Folders.Persistent + "/Patch/BinaryConfig/";
    private string _configFileAddress = Folders.Persistent + "/Patch/Config/";
    private string _abAddressLocal = Folders.Installed + "/Asset/";
    private string _translateFileAddress = Folders.Installed + "/Translate/";

    public bool preloadAllFactoryData;

    /// <summary>Whether a fatal error opens the error scene; otherwise Lua shows a prompt.</summary>
    public bool isOpenErrorScene = true;

    public string configPatchAddress = Folders.Persistent + "/Patch/Config/";
    public string luaPatchAddress = Folders.Persistent + "/Patch/Script/";
    public bool PhoneIDLogin;
    public bool AdministrationsAddictionFeature;
    public int defaultSoundLanguage = 2;
    public string sceneDataPath = Folders.Persistent + "/Patch/Config/Scene.data";
    public string resAddress = "GameRes/Res/";
    public string abPatchAddress = Folders.Persistent + "/Patch/Asset/";
    public int abUnloadCountdownBase = 180;
    public int abLoadingMax = 5;

    /// <summary>"xml" or "bin".</summary>
    public string factoryDataType = "xml";

    public bool useMeshLoader;
    public bool useTemplateMap;
    public bool useDynamicGrid = true;

    /// <summary>Bundles that are never unloaded.</summary>
    public string disposRestartType =
        "shader/skel.asset|shader/skel/defaultshaders.asset|audiomixer.asset|ui/common.asset|ui/mainui/mainui.asset|ui/font.asset|ui/font/originpack.asset";

    public List<string> disposRestartTypeList = [];
    public string loadingPath = "UI/Loading/Loading";
    public List<string> buildInSceneList =
        ["Assets/GameRes/Res/Scenes/Entrance", "Assets/GameRes/Res/Scenes/Error", "Assets/GameRes/Res/Scenes/Empty"];

    /// <summary>Scenes that need no bundle.</summary>
    public List<string> buildInSceneNameList = ["Entrance", "Error"];

    /// <summary>What a new player can read first: addresses of the publisher's pages, or names of those that come with the game.</summary>
    public string userAgreementPage = "terms";
    public string privacyPage = "privacy";
    public string childPrivacyPage = "children";
    public string sharedDataPage = "shared";

    /// <summary>The address of the notice board; without one it shows the notices that came with the game.</summary>
    public string noticePage = "";

    public bool debug_resInStreaming;
    public bool debug_useBundleInEditor;

    /// <summary>Whether the data is installed; from then on the game runs, with the patched folders.</summary>
    public bool isDownloadingFinish;

    public bool isCheckUIOpen;

    /// <summary>How many closed panels are kept.</summary>
    public int WIP_PANEL_POOL_CAP = 3;

    public bool WIP_UI_RESPATH_OPTIMIZE;

    public string luaFileAddress { get => _luaFileAddress; set => _luaFileAddress = Folder(value); }

    public string binConfigFileAddress { get => _binConfigFileAddress; set => _binConfigFileAddress = Folder(value); }

    public string configFileAddress { get => _configFileAddress; set => _configFileAddress = Folder(value); }

    public string abAddressLocal { get => _abAddressLocal; set => _abAddressLocal = Folder(value); }

    public string translateFileAddress => isDownloadingFinish ? Folders.Persistent + "/Patch/Translate/" : _translateFileAddress;

    /// <summary>Sets all folders of shipped data at once.</summary>
    public string virtualStreamingAddress
    {
        set
        {
            var folder = Folder(value);
            _luaFileAddress = folder + "Script/";
            _binConfigFileAddress = folder + "BinaryConfig/";
            _configFileAddress = folder + "Config/";
            _translateFileAddress = folder + "Translate/";
            _abAddressLocal = folder + "Asset/";
        }
    }

    public void SetDisposRestartList(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return;
        disposRestartTypeList.Clear();
        disposRestartTypeList.AddRange(text.Split('|', StringSplitOptions.RemoveEmptyEntries));
    }

    /// <summary>Kept for existing callers, which wait for the callback.</summary>
    public void LoadPatchResList(Action? callback) => callback?.Invoke();

    public bool IsResInPatch() => isDownloadingFinish;

    private static string Folder(string path) => path.EndsWith('/') ? path : path + "/";
}
