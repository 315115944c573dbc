/// <summary>The sounds of controls and the music of panels.</summary>
public class UIBgmConfigCA : ConfigCA
{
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
