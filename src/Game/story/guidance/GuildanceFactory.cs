using System.Xml;

/// <summary>The records of a battle's lessons.</summary>
public class GuildanceFactory : FactoryBase
{
    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "战斗脚本";
        (_memoryPoolCapacityEach, _memoryPoolCapacityTotal) = (10, 10);
    }

    public override void RegMods() => RegMod("引导", typeof(Guildance), typeof(GuildanceCA));

    public static string ShowConditionDetail(XmlElement row) => RecordText.NameOf(row, "conditionID", nameof(GuildanceConditionFactory));

    public static string ShowOrderDetail(XmlElement row) => GuildanceOrderFactory.ShowOrderDetail(row);
}
