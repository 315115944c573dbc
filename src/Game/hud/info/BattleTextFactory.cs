using System.Globalization;
using System.Xml;

/// <summary>The records of the pictures that floating numbers and words are made of, such as single digits.</summary>
public class BattleTextFactory : FactoryBase
{
    private const string Picture = "基础文字";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "战斗信息内容";
        _memoryPoolCapacityEach = 20;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods() => RegMod(Picture, typeof(BattleTextBase), typeof(BattleTextBaseCA));

    public override void RegProperties()
    {
        base.RegProperties();
        GetMod(Picture)!.GetPrimaryPropertyVO(nameof(BattleTextBaseCA.resStr))!.SetOnEdit(OnResEdit);
    }

    /// <summary>The editor has chosen a picture: its size follows.</summary>
    internal static void OnResEdit(XmlElement row)
    {
        if (row["resStr"]?.InnerText is not { Length: > 0 } path || Partner.ManagerOrNone<ResManager>()?.GetRes<Sprite>(path) is not { } sprite)
            return;
        Write(row, "width", sprite.Size.x);
        Write(row, "height", sprite.Size.y);
    }

    private static void Write(XmlElement row, string name, float pixels)
    {
        var element = row[name] ?? (XmlElement)row.AppendChild(row.OwnerDocument.CreateElement(name))!;
        element.InnerText = ((int)pixels).ToString(CultureInfo.InvariantCulture);
    }
}
