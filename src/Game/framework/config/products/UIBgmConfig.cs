/// <summary>The sounds of controls and the music of panels.</summary>
public class UIBgmConfig(UIBgmConfigCA ca) : ConfigBase<UIBgmConfigCA>(ca)
{
    /// <summary>The music of each panel, by its template's path.</summary>
    private Dictionary<string, int> _uiBgmList = null!;

    public override void Init()
    {
        base.Init();
        _uiBgmList = [];
        foreach (var entry in ca.uiBgmList)
            _uiBgmList[entry.PrefabUrl.Replace('\\', '/')] = entry.soundId.id;
    }

    public int GetBGMID(string uiPrefabUrl) => _uiBgmList.GetValueOrDefault(uiPrefabUrl);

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

    public FactoryOrder btnConfirmId = new();
    public FactoryOrder btnCancelId = new();
    public FactoryOrder tipOpenId = new();
    public FactoryOrder mainPanelOpenId = new();
    public FactoryOrder mainPanelCloseId = new();
    public FactoryOrder subPanelOpenId = new();
    public FactoryOrder subPanelCloseId = new();
    public FactoryOrder warningId = new();
    public FactoryOrder swipeId = new();
    public FactoryOrder lootId = new();
    public List<UIBgmFVO> uiBgmList = [];
}

/// <summary>The music of one panel.</summary>
public class UIBgmFVO
{
    public string PrefabUrl = "";
    public FactoryOrder soundId = new();
}
