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
