namespace tarn.home;

/// <summary>The kinds of furniture.</summary>
public class HomeFurnitureFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "家具";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("基础家具", typeof(HomeFurniture), typeof(HomeFurnitureCA));
        RegMod("服务台", typeof(HomeInformationDesk), typeof(HomeInformationDeskCA));
        RegMod("功能家具", typeof(HomeSpecialFurniture), typeof(HomeSpecialFurnitureCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var shown = new ModSchema(this, "");
        var own = new ModSchema(this, "", isExported: false);
        shown.Button("计算家具占位").SetOnEdit(FurnitureMeasure.CountBoxSize);
        RegUse(own);
        shown.Reference("defaultSkin", "默认皮肤", "HomeFurnitureSkinFactory");
        own.Number("checkCameraRotationX", "聚焦状态下相机X轴旋转", "0");
        own.Flag("focusCamMove", "聚焦状态下相机是否处理拖拽计算", "False");
    }

    /// <summary>Puts a row's size down as its models have it.</summary>
    public static void CountBoxSize(System.Xml.XmlElement row) => FurnitureMeasure.CountBoxSize(row);

    /// <summary>What the editor shows of one of the models.</summary>
    public static string ShowDetail(System.Xml.XmlElement row) => HomeFurnitureSkinFactory.ShowDetail(row);

    private static void RegUse(in ModSchema own)
    {
        own.Flag("safeArea", "拥有安全区域", "False");
        own.List<PileUpFurniture>("pileUpList", "堆叠列表|此家具可堆叠到对应家具");
        own.Reference("id", "", "HomeFurnitureFactory");
        own.End();
        own.Flag("captainUse", "列车长专用", "False");
        own.List<LockInterativeFurniture>("lockInterativeList", "家具指定交互对象列表");
        own.Reference("id", "", "HomeCharacterFactory");
        own.End();
        own.Flag("lockAutoInterative", "限制自动交互", "False");
        own.Whole("maxPileUpCount", "最大可堆叠层数", "0");
    }
}
