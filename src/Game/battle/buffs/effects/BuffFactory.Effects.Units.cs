public partial class BuffFactory
{
    /// <summary>
    /// Each first argument is the name of a field of the buff's record, not a label, as "list" in
    /// RegForms names BuffPolymorphCA.list. The names are plain strings, so renaming a field
    /// without changing it here still compiles.
    /// </summary>
    private void RegControl()
    {
        var up = For<BuffKnockUp>();
        // Exact goes with the fields whose names end in SN, which the records keep as long; Whole
        // is for plain counts such as frames, and Number for the remaining numeric fields. The
        // last text is the starting value.
        up.Exact("speedYSN", "Y轴速度", "0");
        up.Exact("speedXSN", "X轴速度", "0");
        up.Choice<Enum_Buff.RepelledType>("repelledType", "击退方向");
        up.Flag("toFixedX", "击飞到固定位置", "False");
        up.Exact("posXSN", "固定位置X", "0");
        var dear = For<BuffImprison>();
        dear.Exact("cost_SN", "增加费用", "0");
        RegTags(dear, "tagList", "标签列表");
        dear.Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
        var armour = For<BuffSuperArmor>();
        armour.Flag("enableOutline", "启用描边", "False");
        armour.Whole("lineColorR", "描边颜色R", "0");
        armour.Whole("lineColorG", "描边颜色G", "0");
        armour.Whole("lineColorB", "描边颜色B", "0");
        // R, G and B are declared as whole numbers, but the opacity and the width are not.
        armour.Number("lineColorA", "描边透明度", "0");
        armour.Number("outlineWidth", "描边宽度", "0");
        RegForms();
        // One schema for two buffs: both get the action type and the frame limit. The effect and
        // its place, declared next, belong to BuffBreakAction alone.
        var flinch = For(typeof(BuffStrikeAction), typeof(BuffBreakAction));
        flinch.Choice<Enum_Unit.ActionType>("actionType", "受击类型");
        flinch.Whole("stateFrameMax", "最大持续帧数", "0");
        RegEffectPlace(For<BuffBreakAction>());
        For<BuffBreakAction>().Reference("effectId", "打断特效", nameof(EffectFactory));
        For<BuffStrikeShake>().Number("shakeOffsetX", "最大偏移", "0");
        For<BuffStrikeShake>().Whole("shakeLastFrame", "半程帧数", "0");
        For<BuffChangeAction>().Reference("ActionId", "动作", nameof(UnitActionFactory));
        For<BuffChangeAction>().Flag("isForceChange", "强制切换", "False");
        var exchange = For<BuffExchangeTargetAction>();
        // List opens a row type, and the calls up to End describe fields of a row instead of the
        // record. The last string names one of those row fields, here sourceActionID.
        exchange.List<BuffExchangeActionVO>("changeActionList", "替换动作列表", "sourceActionID");
        exchange.Reference("sourceActionID", "原动作", nameof(UnitActionFactory));
        exchange.Reference("targetActionID", "目标动作", nameof(UnitActionFactory));
        exchange.End();
    }

    private void RegForms()
    {
        var form = For<BuffPolymorph>();
        form.Reference("changeEffectId", "变形特效", nameof(EffectFactory));
        // Must come before List, because these place fields belong to the record and not to a row
        // of forms.
        RegEffectPlace(form);
        form.List<BuffPolymorphFVO>("list", "变形列表", "targetCreatureId");
        form.Reference("targetCreatureId", "目标单位", nameof(UnitFactory));
        form.Reference("targetControllerId", "控制器", nameof(ControllerFactory));
        form.End();
        // Declared after End and so on the record again. The effect for the end of the form needs
        // its own place fields, since effectPointType, offsetX and offsetY are already taken by
        // the one for its start.
        form.Reference("dispelPolymorphEffectId", "解除特效", nameof(EffectFactory));
        form.Choice<Enum_Buff.EffectPoint>("dispelEffectPointType", "解除特效位置");
        form.Number("dispelOffsetX", "解除X偏移", "0");
        form.Number("dispelOffsetY", "解除Y偏移", "0");
    }

    /// <summary>
    /// Adds the three fields that place an effect to whichever level of the schema is open. A
    /// caller with an open list would get them in its rows.
    /// </summary>
    private static void RegEffectPlace(ModSchema schema)
    {
        schema.Choice<Enum_Buff.EffectPoint>("effectPointType", "特效位置");
        schema.Number("offsetX", "X偏移", "0");
        schema.Number("offsetY", "Y偏移", "0");
    }

    private void RegOrders()
    {
        For<BuffChangeController>().Reference("controllerId", "控制器", nameof(ControllerFactory));
        var way = For<BuffCommand>();
        way.Flag("isBasedOnBattleAreaCenter", "以战场中心为基准", "False");
        way.Flag("isBasedOnSelf", "以自身为基准", "False");
        way.Exact("offsetXSN", "X偏移", "0");
        // By its label this is the tag for the X offset, although only the Y one, yTag, is named
        // after its axis.
        way.Word("customDataTag", "X偏移标签");
        way.Exact("offsetYSN", "Y偏移", "0");
        way.Word("yTag", "Y偏移标签");
        way.Reference("buffId", "结束时添加buff", nameof(BuffFactory));
        For<BuffCommandTarget>().Whole("commandIndex", "命令序号", "0");
        var drift = For<BuffCoordinateMove>();
        // Builds the field names from the axis: X gives speedX_SN and randomX_SN, so the loop
        // declares six fields. The record must spell them the same way.
        foreach (var axis in new[] { "X", "Y", "Z" })
        {
            drift.Exact($"speed{axis}_SN", $"{axis}轴速度", "0");
            drift.Exact($"random{axis}_SN", $"{axis}轴随机", "0");
        }
        var blink = For<BuffBlink>();
        blink.Flag("isFixedPosition", "固定位置", "False");
        // Starts as True, so a blink keeps its Z unless the record says otherwise; the X and Z
        // offsets start at 0.
        blink.Flag("isZNotChange", "Z轴不变", "True");
        blink.Exact("offsetXSN", "X偏移", "0");
        blink.Exact("offsetZSN", "Z偏移", "0");
        For(typeof(BuffAimTarget), typeof(BuffAimGround)).Flag("isNANoRange", "普攻无视距离", "True");
    }

    private void RegSkillUse()
    {
        For<BuffUseSkill>().Choice<Enum_Buff.SkillSelect>("skillSelect", "技能选择");
        For<BuffUseSkill>().Reference("buffId", "动作开始buff", nameof(BuffFactory));
        var happening = For<BuffWithFrameEvent>();
        happening.List<BuffWithFrameEventFVO>("frameEventList", "帧事件列表", "frameEventId", ShowDetail);
        happening.Reference("frameEventId", "帧事件", nameof(FrameEventFactory));
        happening.Exact("x_SN", "X偏移", "0");
        happening.Exact("y_SN", "Y偏移", "0");
        happening.Exact("wHalf_SN", "半宽", "0");
        happening.Exact("hHalf_SN", "半高", "0");
        happening.Flag("isUseTargetPosition", "使用目标位置", "False");
        happening.Flag("isUseCardViewPosition", "使用卡牌位置", "False");
        happening.End();
        var cost = For<BuffSetSkillCost>();
        cost.List<BuffSetSkillCostFVO>("adjustCostList", "费用列表", "cardId", ShowSkillCostDetail);
        cost.Reference("cardId", "卡牌", nameof(CardFactory));
        // A new row starts with a cost difference of 1, not 0.
        cost.Exact("cost_SN", "费用差值", "1");
        cost.End();
        For<BuffRestoreSkillCost>().Reference("cardId", "卡牌", nameof(CardFactory));
    }

    private void RegSummons()
    {
        // Fields common to both ways of summoning are declared once here; what to summon differs
        // and follows below, as a single unit for BuffCallSummon and as a list for
        // BuffCallSummonByRandom.
        var call = For(typeof(BuffCallSummon), typeof(BuffCallSummonByRandom));
        call.Reference("buffId", "添加buff", nameof(BuffFactory));
        call.Flag("isFixedPosition", "固定位置", "False");
        call.Exact("offsetX_SN", "X偏移", "0");
        call.Exact("randomOffsetX_SN", "X随机偏移", "0");
        call.Exact("offsetZ_SN", "Z偏移", "0");
        call.Exact("randomOffsetZ_SN", "Z随机偏移", "0");
        call.List<BuffCallSummonBaseFVO>("propertyList", "属性列表", "propertyType");
        call.Choice<Enum_Buff.DamageSource>("propertyType", "属性");
        call.Choice<Enum_Unit.AttributeNumType>("numType", "值类型");
        // Uses the same enum as propertyType: one names the property that is set, the other the
        // property its value comes from.
        call.Choice<Enum_Buff.DamageSource>("sourcesProperty", "来源属性");
        call.Word("customDataTag", "自定义数据标签");
        call.Exact("skillRateFactorSN", "倍率", "1");
        call.Word("skillRateTag", "倍率标签");
        call.End();
        var one = For<BuffCallSummon>();
        // Spelled summonID here but summonId in the list and in BuffSummonExtra; these are
        // separate names and can't be swapped.
        one.Reference("summonID", "召唤物", nameof(UnitFactory));
        one.Flag("isSummonSelf", "召唤自身", "False");
        one.List<SummonSkinFVO>("skinList", "皮肤列表", "ownerSkinId");
        // Also closes skinList, so no End follows here; a second one would have no list to close.
        RegSkins(one);
        var several = For<BuffCallSummonByRandom>();
        several.List<BuffCallSummonByRandomFVO>("summonList", "召唤物列表", "summonId", ShowUnitDetail);
        several.Reference("summonId", "召唤物", nameof(UnitFactory));
        several.End();
        // The previous list is closed first. Rows here carry a unitId besides the two skins, so
        // that each row can say which of the listed units it dresses.
        several.List<SummonUnitSkinFVO>("skinUnitList", "皮肤列表", "unitId");
        several.Reference("unitId", "召唤物", nameof(UnitFactory));
        RegSkins(several);
        For<BuffSummonExtra>().Reference("summonId", "指定召唤物", nameof(UnitFactory));
        For<BuffSummonExtra>().Reference("buffId", "附加buff", nameof(BuffFactory));
        For<BuffAddToOwnSummon>().Reference("buffId", "添加buff", nameof(BuffFactory));
        For<BuffAddToOwnSummon>().Reference("unitId", "指定召唤物", nameof(UnitFactory));
    }

    /// <summary>
    /// Adds the pair of skins to the list that the caller has opened, and ends that list. Call it
    /// last, after the caller's own row fields, and only with a list open.
    /// </summary>
    private static void RegSkins(ModSchema schema)
    {
        schema.Reference("ownerSkinId", "召唤者皮肤", nameof(UnitViewFactory));
        schema.Reference("selfSkinId", "召唤物皮肤", nameof(UnitViewFactory));
        schema.End();
    }
}
