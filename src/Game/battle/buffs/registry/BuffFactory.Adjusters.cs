public partial class BuffFactory
{
    private const string PeriodicMod = "周期效果";

    private void RegPeriodic()
    {
        var dot = For<BuffDot>();
        dot.Whole("firstFrame", "首次生效帧数|-1使用间隔帧数", "-1");
        dot.Whole("intervalFrame", "间隔帧数", "0");
        RegNextList(dot, "dotEffectList", "周期执行的buff列表", DotEffectShowDetail);
        var raise = For<BuffSetDotAttribute>();
        raise.Line(" 修改周期buff属性 ");
        raise.Choice<Enum_Buff.DamageSource>("attributeType", "属性类型");
        raise.Choice<Enum_Unit.AttributeNumType>("numberType", "值类型");
        raise.Exact("number_SN", "属性值", "0");
        raise.Reference("dotBuffId", "周期buff", nameof(BuffFactory), PeriodicMod);
        var pace = For<BuffAdjustDotFrame>();
        pace.Reference("buff", "周期buff", nameof(BuffFactory), PeriodicMod);
        pace.Word("tag", "帧数标签");
        pace.Exact("frameSN", "帧数", "0");
        var speedUp = For<BuffSpeedUpDot>();
        speedUp.Reference("buffFO", "周期buff", nameof(BuffFactory));
        speedUp.Whole("intarval", "间隔帧数", "1");
    }

    private void RegAdjusters()
    {
        var lasting = For(typeof(BuffAdjustSustainTimeById), typeof(BuffAdjustSustainTimeByType), typeof(BuffAdjustSustainTimeByBuffTypeSustain));
        lasting.Flag("isPrecent", "百分比", "False");
        lasting.Exact("value_SN", "调整值|每帧为1", "0");
        For<BuffAdjustSustainTimeById>().Reference("buff", "指定buff", nameof(BuffFactory), NamesOf(Group.Amendable, '#'));
        For<BuffAdjustSustainTimeByType>().Choice<Enum_Buff.SpecialEffect>("buffType", "指定类型");
        For(typeof(BuffAdjustSustainTimeByBuffType), typeof(BuffAdjustSustainTimeByBuffTypeSustain)).Reference("buffType", "指定buff类型", nameof(BuffTypeFactory));
        For<BuffAdjustSustainTimeByBuffType>().Whole("frame", "帧数", "0");
        var all = For(
            typeof(BuffAdjustSustainTimeById), typeof(BuffAdjustSustainTimeByType), typeof(BuffAdjustSustainTimeByBuffType), typeof(BuffAdjustSustainTimeByBuffTypeSustain));
        all.Word("customTag", "调整值标签");
        all.Flag("isAddTime", "增加时间|否则减少", "True");
        lasting.Choice<Enum_Buff.Target>("customTagSource", "标签来源");
        var refresh = For<BuffRefreshTime>();
        refresh.Reference("targetBuffId", "指定buff", nameof(BuffFactory));
        refresh.Choice<Enum_Buff.OverlayTimeType>("overlayTimeType", "覆盖持续时间类型", "Reset");
        refresh.Whole("frame", "增加帧数", "0");
        RegExchanges();
    }

    private void RegExchanges()
    {
        var loop = For<BuffLoop>();
        loop.Exact("skillParamSN", "执行次数", "0");
        loop.Word("skillParamTag", "执行次数标签");
        loop.Whole("loopFrame", "间隔帧数", "0");
        loop.Reference("buffId", "执行buff", nameof(BuffFactory));
        loop.Flag("isFirst", "立即执行第一次", "True");
        var exchange = For(typeof(BuffChangeBuff), typeof(BuffExchangeInvalidBuff));
        exchange.Line(" 替换buff ");
        exchange.Reference("aimBuffId", "被替换的buff", nameof(BuffFactory));
        exchange.Reference("changeBuffId", "替换成的buff", nameof(BuffFactory));
        var amendment = For<BuffEffectAmendment>();
        amendment.Line(" 效果修正 ");
        amendment.Reference("targetBuffId", "指定buff", nameof(BuffFactory), NamesOf(Group.Amendable, '#'));
    }

    private void RegDispels()
    {
        For<BuffDispelById>().Reference("targetBuffId", "指定buff", nameof(BuffFactory));
        For<BuffDispelByType>().Choice<Enum_Buff.SpecialEffect>("targetSpecialType", "特殊效果");
        For<BuffDispelByBuffType>().Reference("targetBuffTypeId", "buff类型", nameof(BuffTypeFactory));
        var byEffect = For<BuffDispelByBaseEffect>();
        byEffect.Choice<Enum_Buff.BaseEffect>("targetEffect", "效果");
        byEffect.Flag("isIncludeCantDispel", "包含不可驱散", "False");
        byEffect.Flag("isTriggerDispelEffect", "触发驱散效果", "False");
        var byTag = For<BuffDispelByTag>();
        RegTags(byTag, "targetTagIds", "标签列表");
        byTag.Choice<Enum_Buff.CheckTagType>("judgeType", "检索方式", "And");
        byTag.Flag("isDispelCantDispel", "包含不可驱散", "True");
        For(typeof(BuffDispelByType), typeof(BuffDispelById), typeof(BuffDispelByBuffType), typeof(BuffDispelByTag)).Whole("dispelTime", "驱散层数", "1");
        For(typeof(BuffDispelById), typeof(BuffDispelByBuffType), typeof(BuffDispelByTag)).Flag("isTriggerDispelEffect", "触发驱散效果", "True");
    }
}
