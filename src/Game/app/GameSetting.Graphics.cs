public partial class GameSetting
{
    private const int SettingsRecord = 99900012;

    public int lowFPS = 30;
    public int midFPS = 60;
    public int verylowQualityHeight = 540;
    public int lowQualityHeight = 640;
    public int midQualityHeight = 720;
    public int highQualityHeight = 960;
    public int veryhighQualityHeight = 1080;
    public int veryCloseValue = 1500;
    public int closeValue = 2000;
    public int middleValue = 2400;
    public int farValue = 2700;
    public int veryFarValue = 3000;
    public int veryLowTextureLimit = 3;
    public int lowTextureLimit = 2;
    public int middleTextureLimit = 1;
    public int highTextureLimit;

    public int defaultShadow;
    public int defaultBloom;
    public int defaultQuality = 4;
    public int defaultDriveHorizon = 4;
    public int defaultTextureQuality = 3;

    public int currentVisualQuality;
    public int currentVisualFPS;
    public int currentVisualTrainFPS;
    public int currentVisualShadow;
    public int currentVisualFar;
    public int currentVisualBloom;
    public int currentTextureLimit;
    public float currentVisualFPSTimeScale = 1;
    public int currentVisualTrainFPSNum = 60;
    public int currentVisualFPSNum = 60;
    public int currentVisualFarNum = 3000;

    public ConfigFactory _configFactory = null!;
    public CBus? _cbus;
    public SetConfigCA? setConfigCA;

    /// <summary>The device rows of this platform.</summary>
    public List<SetEveryDefault>? setEveryDefault;

    public SetEveryDefault? chooseDefultData;
    public int defaultIndex;

    public enum ShadowQuality { off, on }

    public enum VisualQuality { VeryLow, Low, Middle, High, VeryHigh }

    public enum VisualFPS { Low, Middle }

    public enum ShadowFar { VeryClos, Close, Medium, Far, VeryFar }

    public enum VisualBloom { off, on }

    public enum VisualTextureLimit { VeryLow, Low, Middle, High }

    /// <summary>Reads the options and this device's defaults from the config data, once.</summary>
    public void Init()
    {
        if (setConfigCA is not null)
            return;
        _cbus = CBus.Instance;
        _configFactory = Partner.Factory<ConfigFactory>();
        setConfigCA = (SetConfigCA)_configFactory.GetCA(SettingsRecord, false)!;
        chooseDefultData = null;
        defaultShadow = 0;
        defaultBloom = 0;
        defaultQuality = setConfigCA.resolutionList.Count - 1;
        defaultDriveHorizon = setConfigCA.driveHorizonList.Count - 1;
        defaultTextureQuality = setConfigCA.textureQualityList.Count - 1;
        setEveryDefault = platform == "IOS" ? setConfigCA.everyIosDefaultSetList : setConfigCA.everyAndroidDefaultSetList;
        ChooseDevice();
        ReadOptions(setConfigCA);
    }

    public void LoadPlayerSetting() => LoadPlayerConfig();

    /// <summary>Applies the player's stored settings, or this device's defaults, without storing anything.</summary>
    public void LoadPlayerConfig()
    {
        Init();
        var stored = Preferences.GetText(PlayerKey());
        if (stored == "")
            stored = $"version=1&fps=1&trainFps=1&shadowQuality={defaultShadow}&visualBloom={defaultBloom}&visualQuality={defaultQuality}&farValue={defaultDriveHorizon}&textureLimit={defaultTextureQuality}";
        foreach (var pair in stored.Split('&'))
            if (pair.Split('=') is [var name, var text] && int.TryParse(text, out var level))
                Apply(name, level);
    }

    public void SavePlayerConfig() => Preferences.Set(
        PlayerKey(),
        $"version=1&fps={currentVisualFPS}&trainFps={currentVisualTrainFPS}&visualQuality={currentVisualQuality}&shadowQuality={currentVisualShadow}&farValue={currentVisualFar}&visualBloom={currentVisualBloom}&textureLimit={currentTextureLimit}");

    public void LoadVisualFPS() { }

    public void SetVisualFPS(int level, bool internalCall = false, bool isTrain = false)
    {
        var rate = level == 0 ? lowFPS : midFPS;
        Screen.TargetFrameRate = rate;
        if (isTrain)
            (currentVisualTrainFPS, currentVisualTrainFPSNum) = (level, rate);
        else
            (currentVisualFPS, currentVisualFPSNum) = (level, rate);
        Store(internalCall);
    }

    public void SetVisualQuality(VisualQuality quality, bool internalCall = false) => SetVisualQuality((int)quality, internalCall);

    /// <summary>Sets the resolution at which the 3D world is rendered.</summary>
    public void SetVisualQuality(int quality, bool internalCall = false)
    {
        currentVisualQuality = quality;
        if (DeviceRow is not { } device)
            return;
        currentVisualQuality = Math.Min(quality, device.greyQualityMin);
        var height = quality switch
        {
            0 => verylowQualityHeight,
            1 => lowQualityHeight,
            3 => highQualityHeight,
            4 => veryhighQualityHeight,
            _ => midQualityHeight,
        };
        Screen.SetResolution(screenWidthOrigin * height / screenHeightOrigin, height, Screen.IsFullScreen);
        DepthTexureManager.Instance?.Refresh(Screen.WorldPicture.Width, Screen.WorldPicture.Height);
        Store(internalCall);
    }

    public void SetShadowQuality(ShadowQuality quality, bool internalCall = false) => SetShadowQuality((int)quality, internalCall);

    public void SetShadowQuality(int quality, bool internalCall = false)
    {
        currentVisualShadow = quality;
        Partner.ManagerOrNone<TrainEnvirParamManager>()?.SetLightShadow(quality);
        Store(internalCall);
    }

    /// <summary>Sets the draw distance while driving.</summary>
    public void SetFarValue(int far, bool internalCall = false)
    {
        currentVisualFar = DeviceRow is { } device ? Math.Min(far, device.greyDriveHorizonMin) : far;
        Store(internalCall);
        currentVisualFarNum = far switch
        {
            0 => veryCloseValue,
            1 => closeValue,
            2 => middleValue,
            4 => veryFarValue,
            _ => farValue,
        };
        Partner.Manager<TrainManager>().SetCameraFar(currentVisualFarNum);
    }

    public void SetVisualbloom(int isBloom, bool internalCall = false)
    {
        currentVisualBloom = isBloom;
        Store(internalCall);
        Partner.Manager<TrainManager>().SetProfileIsBloom(isBloom != 0);
    }

    /// <summary>Sets the texture quality; only battles and the train's world use reduced textures.</summary>
    public void SetTextureLimit(int limit, bool internalCall = false)
    {
        currentTextureLimit = DeviceRow is { } device ? Math.Min(limit, device.greyTextureQualityMin) : limit;
        var isBattle = CBus.Instance.IsInBattle;
        if (CBus.Instance.currentScene == "Home" || World.Active.Name != MainManager.TRAIN_MAP_SCENE_NAME && !isBattle)
            Quality.TextureLimit = highTextureLimit;
        else if (chooseDefultData is not null && isBattle)
            Quality.TextureLimit = setConfigCA!.textureQualityList.Get(limit + 1)?.num ?? highTextureLimit;
        else
        {
            Quality.TextureLimit = limit switch
            {
                0 => veryLowTextureLimit,
                1 => lowTextureLimit,
                2 => middleTextureLimit,
                _ => highTextureLimit,
            };
            Store(internalCall);
        }
    }

    private SetEveryDefault? DeviceRow => setEveryDefault?.Get(defaultIndex);

    private static string PlayerKey() => "playerConfig" + Partner.Manager<LuaManager>().GetPid?.Invoke();

    private void Apply(string name, int level)
    {
        switch (name)
        {
            case "fps": SetVisualFPS(level, true); break;
            case "trainFps": SetVisualFPS(level, true, true); break;
            case "visualQuality": SetVisualQuality(level, true); break;
            case "shadowQuality": SetShadowQuality(level, true); break;
            case "farValue": SetFarValue(level, true); break;
            case "visualBloom": SetVisualbloom(level, true); break;
            case "textureLimit": SetTextureLimit(level, true); break;
        }
    }

    private void Store(bool internalCall)
    {
        if (!internalCall)
            SavePlayerConfig();
    }

    /// <summary>Takes the defaults from the first row whose memory is at least this device's.</summary>
    private void ChooseDevice()
    {
        defaultIndex = Math.Max(0, setEveryDefault!.Count - 1);
        var index = setEveryDefault.FindIndex(row => row.memory >= systemMemorySize);
        if (index < 0)
            return;
        defaultIndex = index;
        chooseDefultData = setEveryDefault[index];
        defaultShadow = chooseDefultData.defaultShadow;
        defaultBloom = chooseDefultData.defaultBloom;
        defaultQuality = chooseDefultData.defaultQuality;
        defaultDriveHorizon = chooseDefultData.defaultDriveHorizon;
        defaultTextureQuality = chooseDefultData.defaultTextureQuality;
    }

    private void ReadOptions(SetConfigCA config)
    {
        verylowQualityHeight = config.resolutionList.Get(0)?.height ?? 540;
        lowQualityHeight = config.resolutionList.Get(1)?.height ?? 640;
        midQualityHeight = config.resolutionList.Get(2)?.height ?? 720;
        highQualityHeight = config.resolutionList.Get(3)?.height ?? 960;
        veryhighQualityHeight = config.resolutionList.Get(4)?.height ?? 1080;
        veryCloseValue = config.driveHorizonList.Get(0)?.horizon ?? veryCloseValue;
        closeValue = config.driveHorizonList.Get(1)?.horizon ?? closeValue;
        middleValue = config.driveHorizonList.Get(2)?.horizon ?? middleValue;
        farValue = config.driveHorizonList.Get(3)?.horizon ?? farValue;
        veryFarValue = config.driveHorizonList.Get(4)?.horizon ?? veryFarValue;
        veryLowTextureLimit = config.textureQualityList.Get(0)?.num ?? 3;
        lowTextureLimit = config.textureQualityList.Get(1)?.num ?? 2;
        middleTextureLimit = config.textureQualityList.Get(2)?.num ?? 1;
        highTextureLimit = config.textureQualityList.Get(3)?.num ?? 0;
    }
}
