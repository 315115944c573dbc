/// <summary>The records of shops.</summary>
public class StoreFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "商店";
    }

    public override void RegMods() => RegMod("商店", typeof(Store), typeof(StoreCA));

    public static string RefreshTimeDetail(System.Xml.XmlElement row) => row["refreshTime"]?.InnerText ?? "";
}
