using System.Globalization;
using System.Xml;

/// <summary>The records of a battle's lessons.</summary>
public class GuildanceFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "战斗脚本";
        (_memoryPoolCapacityEach, _memoryPoolCapacityTotal) = (10, 10);
    }

    public override void RegMods() => RegMod("引导", typeof(Guildance), typeof(GuildanceCA));

    public static string ShowConditionDetail(XmlElement row) => NameOf(row["conditionID"]);

    public static string ShowOrderDetail(XmlElement row) => NameOf(row["orderID"]);

    private static string NameOf(XmlElement? id) =>
        int.TryParse(id?.InnerText, CultureInfo.InvariantCulture, out var number) ? CBus.Instance.GetCA(number)?.idCN ?? "" : "";
}
