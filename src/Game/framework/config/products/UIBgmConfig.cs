/// <summary>The sounds of controls and the music of panels.</summary>
public class UIBgmConfig(UIBgmConfigCA ca) : ConfigBase<UIBgmConfigCA>(ca)
{
    /// <summary>The music of each panel, by its template's path.</summary>
    private Dictionary<string, int> _musicByPanel = null!;

    public override void Init()
    {
        base.Init();
        _musicByPanel = [];
        foreach (var entry in ca.uiBgmList)
            _musicByPanel[entry.PrefabUrl.Replace('\\', '/')] = entry.soundId.id;
    }

    public int GetBGMID(string uiPrefabUrl) => _musicByPanel.GetValueOrDefault(uiPrefabUrl);

    /// <summary>The sound that all controls of a kind share, or none.</summary>
    public int GetSoundId(UIBgmConfigCA.UISoundType type) => type switch
    {
        UIBgmConfigCA.UISoundType.BtnConfirm => ca.btnConfirmId.id,
        UIBgmConfigCA.UISoundType.BtnCancel => ca.btnCancelId.id,
        UIBgmConfigCA.UISoundType.TipOpen => ca.tipOpenId.id,
        UIBgmConfigCA.UISoundType.MainPanelOpen => ca.mainPanelOpenId.id,
        UIBgmConfigCA.UISoundType.MainPanelClose => ca.mainPanelCloseId.id,
        UIBgmConfigCA.UISoundType.SubPanelOpen => ca.subPanelOpenId.id,
        UIBgmConfigCA.UISoundType.SubPanelClose => ca.subPanelCloseId.id,
        UIBgmConfigCA.UISoundType.Warning => ca.warningId.id,
        UIBgmConfigCA.UISoundType.Swipe => ca.swipeId.id,
        UIBgmConfigCA.UISoundType.Loot => ca.lootId.id,
        _ => 0,
    };
}

/// <summary>The sounds of controls and the music of panels.</summary>
public class UIBgmConfigCA : ConfigCA
{
    /// <summary>The sounds of controls that every screen shares.</summary>
    public enum UISoundType
    {
        BtnConfirm = 0,
        BtnCancel = 1,
        TipOpen = 2,
        MainPanelOpen = 3,
        MainPanelClose = 4,
        SubPanelOpen = 5,
        SubPanelClose = 6,
        Warning = 7,
        Swipe = 8,
        Loot = 9,
        Null = 10,
    }

    [Reference<SoundFactory>("确认按钮")] public FactoryOrder btnConfirmId = new();
    [Reference<SoundFactory>("取消按钮")] public FactoryOrder btnCancelId = new();
    [Reference<SoundFactory>("弹窗出现")] public FactoryOrder tipOpenId = new();
    [Reference<SoundFactory>("主要界面打开")] public FactoryOrder mainPanelOpenId = new();
    [Reference<SoundFactory>("主要界面关闭")] public FactoryOrder mainPanelCloseId = new();
    [Reference<SoundFactory>("次要界面打开")] public FactoryOrder subPanelOpenId = new();
    [Reference<SoundFactory>("次要界面关闭")] public FactoryOrder subPanelCloseId = new();
    [Reference<SoundFactory>("警告音效")] public FactoryOrder warningId = new();
    [Reference<SoundFactory>("滑动音效")] public FactoryOrder swipeId = new();
    [Reference<SoundFactory>("掉落音效")] public FactoryOrder lootId = new();

    [Summary(typeof(ConfigFactory), nameof(ConfigFactory.UIBgmDetail))]
    [Property("UI音效列表")] public List<UIBgmFVO> uiBgmList = [];
}

/// <summary>The music of one panel.</summary>
public class UIBgmFVO
{
    [Path("UI素材地址")] public string PrefabUrl = "";
    [Reference<SoundFactory>("BGM")] public FactoryOrder soundId = new();
}
