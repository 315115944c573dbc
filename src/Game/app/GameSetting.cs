/// <summary>Every tunable default of the program, and the player's graphics settings. There is one instance, which any code may change.</summary>
public partial class GameSetting
{
    private static GameSetting? _instance;

    public static PlatformType CurrentPlatformType;

    /// <summary>The channel whose bundles are used.</summary>
    public static string abPlatform = nameof(Enum_System.ChannelId.Dev);

    public string version = Platform.Version;

    /// <summary>The key of encrypted bundles: 16 letters, given when the game is built.</summary>
    public string bundleKey = Environment.GetEnvironmentVariable("LANTERNLINE_BUNDLE_KEY") ?? "";

    /// <summary>The public key of signed patches, in Base64; given when the game is built. Without it, patches from the network are rejected.</summary>
    public string publisherKey = Environment.GetEnvironmentVariable("LANTERNLINE_PUBLISHER_KEY") ?? "";

    /// <summary>Whether the installation includes every bundle.</summary>
    public bool isBigPackage;

    public bool isDebug;
    public string runMode = "default";
    public string defaultLanguage = "zh";
    public string TranslatePath = "Translate/";
    public string channelId = "Dev";
    public string platform = HotfixSetting.platform;

    /// <summary>Whole gigabytes, rounded down.</summary>
    public float systemMemorySize = Platform.MemoryMegabytes / 1024;

    public string fileSynAuthorName = "匿名";
    public string Q3WorkspacePath = "";
    public string Q3AirEditorPath = "";
    public bool autoConnectQ3;
    public string engineEditorWorkspace = "D:/Workspace";
    public string forQ3EngineSeverSocketIpPort = "127.0.0.1:5551";
    public string forSimulatorServerSocketIpPort = "127.0.0.1:5552";
    public string forEngineEditorServerSocketIpPort = "127.0.0.1:5553";
    public string fromQ3EngineSocketIpPort = "127.0.0.1:6661";
    public string fromSimulatorSocketIpPort = "127.0.0.1:6662";
    public string fromEngineEditoSocketIpPort = "127.0.0.1:6663";

    /// <summary>The duration of a battle frame in seconds.</summary>
    public float frameTime = 0.0167f;

    public long frameTime_SN = 167;
    public int fps = 60;

    /// <summary>The battle's speed: how many times the time-scalable list runs in one step.</summary>
    public int processSpeed = 1;

    public int teamRoleNum = 5;
    public string serverId = "1001";

    public bool isUseNewSkeletonPreview;
    public float uiOpenStartAlpha = 1;
    public float uiOpenTweenTime = 0.5f;
    public float uiCloseEndAlpha;
    public float uiCloseTweenTime = 0.5f;
    public float uiTxtPerCharSpeed = 0.02f;

    public bool logSwitch_hotfix;
    public bool logSwitch_guide = true;
    public bool logSwitch_lua = true;
    public bool logSwitch_protocol = true;
    public bool logSwitch_fsm;
    public bool isReleaseUIRes = true;
    public bool logSwitch_resLoader;
    public bool logSwitch_ui;

    public int screenWidthOrigin = Screen.DesignWidth;
    public int screenHeightOrigin = Screen.DesignHeight;
    public int screenWidthDefault = Screen.DesignWidth;
    public int screenHeightDefault = Screen.DesignHeight;
    public int screenWidthCurrent = Screen.DesignWidth;
    public int screenHeightCurrent = Screen.DesignHeight;
    public int sceneWidth = Screen.DesignWidth;
    public int sceneHeight = Screen.DesignHeight;
    public Rect safeAreaOrigin;
    public float scaleFactor;
    public float scaleWidth = 1;
    public float scaleHeight = 1;
    public float screenWidthRate = 1;
    public float screenHeightRate = 1;

    public enum PlatformType { None, ChannelA }

    private GameSetting()
    {
        SetDisposRestartList(disposRestartType);
        UseServer(Environment.GetEnvironmentVariable("LANTERNLINE_GAME_SERVER") ?? "");
    }

    public static GameSetting Instance
    {
        get
        {
            if (_instance is not null)
                return _instance;
            // Set first, since a patch at the break point may use the settings.
            _instance = new GameSetting();
            if (Preferences.GetText("languageType") is { Length: > 0 } language)
                _instance.defaultLanguage = language;
            RUZUManager.InitInstance();
            RUZUManager.BDBreak("GameSetting", "afteInstance", _instance, _instance);
            return _instance;
        }
    }

    public bool logSwitch_all
    {
        set
        {
            logSwitch_hotfix = value;
            logSwitch_guide = value;
            logSwitch_lua = value;
            logSwitch_protocol = value;
            logSwitch_fsm = value;
            logSwitch_resLoader = value;
            logSwitch_ui = value;
        }
    }

    /// <summary>Discards the settings; the next access creates new ones.</summary>
    internal static void Reset() => _instance = null;
}
