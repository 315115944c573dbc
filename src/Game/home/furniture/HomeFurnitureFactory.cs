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
        new ModSchema(this, "", after: nameof(HomeFurnitureCA.y)).Button("计算家具占位").SetOnEdit(FurnitureMeasure.CountBoxSize);
    }

    /// <summary>Writes the size of a row's models into the row.</summary>
    public static void CountBoxSize(System.Xml.XmlElement row) => FurnitureMeasure.CountBoxSize(row);

    public static Bounds CalcBoxCollider(SceneObject model) => FurnitureMeasure.Measure(model) ?? default;

    public static float NumCeil(float number, float tolerance) => FurnitureMeasure.NumCeil(number, tolerance);

    /// <summary>What the editor shows of one of the models.</summary>
    public static string ShowDetail(System.Xml.XmlElement row) => HomeFurnitureSkinFactory.ShowDetail(row);
}
