/// <summary>The record of a figure of bones, and of the portraits that other screens show.</summary>
public class UnitViewSkelCA : UnitViewCA
{
    public string resDir = "";
    public FactoryOrder gachaVoice = new();
    public FactoryOrder mainUIVoice = new();
    public string gacha = "";
    public string resUrl = "";
    public string roleListResUrl = "";
    public string skelUrl = "";
    public string clickEffectUrl = "";
    public List<PortraitPlotResFVO> plotResList = [];
    public bool userSpecialShadow;
    public double shadowOffsetY;
    public double shadowOffsetZ;
    public bool useSpecialBeHitColor;
    public int r;
    public int g;
    public int b;
    public int a;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resDir);
        handler.AddRes(resUrl);
        handler.AddRes(roleListResUrl);
        handler.AddRes(skelUrl);
        handler.AddRes(clickEffectUrl);
        foreach (var row in plotResList)
            handler.AddRes(row.plotResUrl);
    }
}
