using System.Xml;

/// <summary>The records of the actions of units.</summary>
public class UnitActionFactory : FactoryBase
{
    private const string Basic = "基础动作";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "动作";
        _memoryPoolCapacityEach = 100;
        _memoryPoolCapacityTotal = 300;
    }

    public override void RegMods() => RegMod(Basic, typeof(UnitAction), typeof(UnitActionCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "", after: nameof(UnitActionCA.healHitBuffList));
        schema.Line("测试分割线");
        schema.Button("计算总时间").SetOnEdit(CountTotalFrame);
    }

    public string ShowTargetTagDetail(XmlElement row) => RecordText.NameOf(row, "tagId", nameof(TagFactory));

    public string ShowDetail(XmlElement row) => RecordText.NameOf(row, "stateId", nameof(UnitStateFactory));

    /// <summary>Sets the cooldown to the duration of all states.</summary>
    public void CountTotalFrame(XmlElement item)
    {
        var total = 0;
        foreach (XmlNode state in item.SelectNodes("*/_item/stateId")!)
            if (int.TryParse(state.InnerText, out var id))
                total += Partner.Factory<UnitStateFactory>().GetCA<UnitStateCA>(id)!.totalFrame;
        if (item["cdFrame"] is { } cooldown)
            cooldown.InnerText = total.ToString();
    }
}
