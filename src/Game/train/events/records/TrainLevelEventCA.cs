/// <summary>A fight on the way.</summary>
public class TrainLevelEventCA : TrainBaseEventCA
{
    /// <summary>The ram can be used.</summary>
    public bool isStrike;

    public int hp;

    /// <summary>How far before it the ram is readied.</summary>
    public double weaponDistance;

    public string headIcon = "";
    public bool isShowTips;
    public FactoryOrder textWinId = new();
    public FactoryOrder textAddWinId = new();
    public FactoryOrder textLossId = new();
    public FactoryOrder textNoId = new();
    public FactoryOrder textPaperId = new();
    public FactoryOrder textPaperWinId = new();
}
