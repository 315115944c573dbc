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
        schema.Flag("isCharge", "蓄力动作|区别其他动作", "false");
        schema.Flag("isSkill", "技能动作|仅影响伤害数字", "false");
        schema.Choice<Enum_Unit.ActionLevel>("actionLevel", "动作等级", "NormalAttack");
        RegTargets(schema);
        schema.Exact("distance_SN", "攻击距离", "2");
        schema.Exact("radius_SN", "生效半径");
        schema.List<UnitActionHitBuffVO>("damageHitBuffList", "伤害命中效果", "buffId");
        schema.Reference("buffId", "Buff", nameof(BuffFactory), "BUFF树");
        schema.End();
        schema.List<UnitActionHitBuffVO>("healHitBuffList", "治疗命中效果", "buffId");
        schema.Reference("buffId", "Buff", nameof(BuffFactory), "BUFF树");
        schema.End();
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

    private void RegTargets(ModSchema schema)
    {
        schema.Line("目标类型相关");
        schema.Flag("isUseTargetFilter", "启用目标筛选", "false");
        schema.Choice<Enum_Unit.TargetType>("targetType", "目标类型");
        schema.List<UnitTagFVO>("targetTagList", "筛选标签", summary: ShowTargetTagDetail);
        schema.Reference("tagId", "目标标签", nameof(TagFactory));
        schema.End();
        schema.Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
        schema.Exact("halfWidth_SN", "1/2宽度");
        TargetFilterSchema.Reg(schema);
        schema.Line("end");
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
