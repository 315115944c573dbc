using System.Xml;

/// <summary>What units can do.</summary>
public class UnitActionFactory : FactoryBase
{
    private const string Basic = "基础动作";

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
        var schema = new ModSchema(this, "");
        schema.Line("测试分割线");
        schema.Button("计算总时间").SetOnEdit(CountTotalFrame);
        schema.Whole("cdFrame", "冷却帧数", "0");
        schema.Flag("isUseBigNumber", "使用连击数字", "False");
        RegStates(schema);
        schema.Whole("backShakeFrame", "后摇帧数|动作的最后X帧属于后摇", "-1");
    }

    public string ShowTargetTagDetail(XmlElement row) => RecordText.NameOf(row, "tagId", nameof(TagFactory));

    public string ShowDetail(XmlElement row) => RecordText.NameOf(row, "stateId", nameof(UnitStateFactory));

    /// <summary>Sets the cooldown to the frames of all states.</summary>
    public void CountTotalFrame(XmlElement item)
    {
        var total = 0;
        foreach (XmlNode state in item.SelectNodes("*/_item/stateId")!)
            if (int.TryParse(state.InnerText, out var id))
                total += Partner.Factory<UnitStateFactory>().GetCA<UnitStateCA>(id)!.totalFrame;
        if (item["cdFrame"] is { } cooldown)
            cooldown.InnerText = total.ToString();
    }

    private void RegStates(ModSchema schema)
    {
        schema.List<ActionStateFVO>("stateIdList", "状态列表", summary: ShowDetail);
        schema.Reference("stateId", "状态", nameof(UnitStateFactory));
        schema.Flag("bPlayTimes", "播放多次", "False");
        schema.Choice<Enum_Buff.DamageSource>("timesSource", "次数来源", "FixedValue");
        schema.Word("customDataTag", "自定义数据标签|只有来源选择自定义时生效");
        schema.Exact("timesRate_SN", "次数倍率", "1");
        schema.End();
    }
}
