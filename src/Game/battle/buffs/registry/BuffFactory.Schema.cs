public partial class BuffFactory
{
    /// <summary>The kinds that last, with commas between them.</summary>
    public string SustainModName => NamesOf(Group.Lasting, ',');

    /// <summary>The kinds that cards can hold.</summary>
    private static string ModsForCards => $"{NamesOf(Group.OfCard, '#')}#{NamesOf(Group.General, '#')}";

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        RegGeneral(all);
        RegLasting(new ModSchema(this, SustainModName));
        RegPeriodic();
        RegAdjusters();
        RegDispels();
        RegTriggers();
        RegJudges();
        RegCardJudges();
        RegRecords();
        RegEffects();
        all.Line("buff音效");
        all.Reference("sound", "buff音效", nameof(SoundFactory));
    }

    private void RegGeneral(ModSchema schema)
    {
        schema.List<BattleTagFVO>("battleTagIdList", "效果标签列表", "tagId", ShowTagDetail);
        schema.Reference("tagId", "标签", nameof(TagFactory));
        schema.End();
        RegTags(schema, "typeTagList", "分类标签列表");
        schema.Choice<Enum_Buff.BaseEffect>("baseEffect", "效果");
        schema.Flag("isNotChangePos", "不修改位置|目标是单位,buff会使用单位的位置。True:使用之前的位置不使用目标位置", "False");
        For<BuffTree>().Tree<BuffTreeNodeFVO>("treeRoot", "buff列表");
        RegNext(For<BuffTree>(), "buff");
        For<BuffTree>().End();
    }

    private static void RegLasting(ModSchema schema)
    {
        schema.Flag("isBindAction", "绑定动作|单位切换到其他动作时驱散", "false");
        schema.Flag("isDispelFightEnd", "战斗结束驱散", "false");
        schema.Flag("isNotRecordDamageAsCard", "伤害不计入卡牌", "false");
        schema.Path("iconUrl", "图标");
        schema.Flag("cantBeDispelled", "不可驱散", "False");
        schema.Flag("bForever", "永久持续", "False");
        schema.Whole("durationFrame", "持续帧数", "1");
        schema.Choice<Enum_Buff.DamageSource>("sourceBase", "持续时间来源|CustomData使用自定义数据", "FixedValue");
        schema.Word("customDataTagBase", "持续时间自定义数据标签");
        RegStacking(schema);
        RegAttributes(schema);
        RegNextList(schema, "timeUpEffectList", "时间到执行的buff列表");
        RegNextList(schema, "dispelEffectList", "被驱散执行的buff列表");
        RegLooks(schema);
        schema.Flag("bDamageWithLevel", "伤害随层数", "False");
        schema.Flag("bShowLevel", "显示层数", "False");
        schema.Reference("showLevelInfoId", "层数飘字", nameof(BattleInfoFactory));
        schema.Line("特殊参数");
    }

    private static void RegStacking(ModSchema schema)
    {
        schema.Reference("buffTypeFO", "buff类型|不填时相同id的buff互相覆盖", nameof(BuffTypeFactory));
        schema.Choice<Enum_Buff.OverlayType>("overlayType", "覆盖类型");
        schema.List<BuffSustainSourceFVO>("sourceList", "叠加数据源列表|覆盖类型为AddSource时有效", "sourceType", ShowOverlaySourceDetail);
        schema.Choice<Enum_Buff.DamageSource>("sourceType", "数据源");
        schema.Word("customSourceTag", "自定义数据标签");
        schema.End();
        schema.Choice<Enum_Buff.OverlayTimeType>("overlayTimeType", "覆盖持续时间类型");
        schema.Whole("level", "层级", "1");
        schema.Word("levelTag", "层级标签");
        schema.Whole("levelMax", "最大层级", "1");
        schema.Word("levelMaxTag", "最大层级标签");
        schema.Reference("maxLevelBuffId", "达到最大层级执行的buff", nameof(BuffFactory));
    }

    private static void RegAttributes(ModSchema schema)
    {
        schema.Line(" (每级属性值 = 固定值 * 等级)，配置一层 ");
        schema.Flag("isSameAttribute", "每级属性相同", "False");
        schema.List<BuffDotAttributeChangeFVO>("attributeChangeList", "属性修改列表", "attributeType#numberType#value_SN#rateTag#level");
        schema.Choice("attributeType", "属性类型", [.. Enum.GetNames<Enum_Unit.AttributeType>(), .. Enum.GetNames<Enum_Unit.TeamAttritebuteType>()]);
        schema.Choice<Enum_Unit.AttributeNumType>("numberType", "值类型");
        schema.Exact("value_SN", "属性值", "0");
        schema.Word("rateTag", "属性值标签");
        schema.Choice<Enum_Buff.SkillSelect>("skillSelect", "技能选择", "Default");
        schema.Whole("level", "层级", "1");
        schema.End();
        schema.Exact("baseValue_SN", "基础倍率", "1");
        schema.Word("baseRateTag", "基础倍率标签");
    }

    private static void RegLooks(ModSchema schema)
    {
        RegShown(schema, "appearEffectList", "出现特效列表");
        schema.List<BuffSustainLevelEffectFVO>("buffEffectByLevel", "持续特效列表|显示不高于当前层级的最高一行", "level#effectIdFirst");
        schema.Whole("level", "层级", "1");
        schema.Reference("effectIdFirst", "特效一", nameof(EffectFactory));
        schema.Reference("effectIdSecond", "特效二", nameof(EffectFactory));
        schema.Reference("effectIdThird", "特效三", nameof(EffectFactory));
        RegPlace(schema);
        schema.End();
        RegShown(schema, "disappearEffectList", "消失特效列表");
    }

    private static void RegShown(ModSchema schema, string key, string label)
    {
        schema.List<BuffEffectFVO>(key, label, "effectId");
        schema.Reference("effectId", "特效", nameof(EffectFactory));
        RegPlace(schema);
        schema.End();
    }

    private static void RegPlace(ModSchema schema)
    {
        schema.Choice<Enum_Buff.EffectPoint>("effectPointType", "特效位置", "Effect");
        schema.Number("offsetX", "偏移X", "0");
        schema.Number("offsetY", "偏移Y", "0");
    }

    private static void RegNextList(ModSchema schema, string key, string label, ShowArrayDetail? summary = null)
    {
        schema.List<BuffDotEffectFVO>(key, label, "targetType#buffId", summary);
        RegNext(schema, "执行buff");
        schema.End();
    }

    private static void RegNext(ModSchema schema, string label)
    {
        schema.Choice<Enum_Buff.Target>("targetType", "目标");
        schema.Reference("buffId", label, nameof(BuffFactory));
    }

    private static void RegTags(ModSchema schema, string key, string label)
    {
        schema.List<CardTagFVO>(key, label, "tagId", ShowTagDetail);
        schema.Reference("tagId", "标签", nameof(TagFactory), "标签");
        schema.End();
    }

    /// <summary>The properties of one kind.</summary>
    private ModSchema For<TBuff>() where TBuff : BuffBase => For(typeof(TBuff));

    /// <summary>Properties that several kinds have.</summary>
    private ModSchema For(params Type[] buffs) => new(this, string.Join(',', Kinds.Where(kind => buffs.Contains(kind.Buff)).Select(static kind => kind.Name)));
}
