public partial class BuffFactory
{
    /// <summary>
    /// Unit attributes followed by team attributes, for fields that accept either kind and so can't
    /// be tied to one enum through Choice with a type argument. The names are joined without
    /// removing duplicates.
    /// </summary>
    private static readonly string[] AllAttributes = [.. Enum.GetNames<Enum_Unit.AttributeType>(), .. Enum.GetNames<Enum_Unit.TeamAttritebuteType>()];

    /// <summary>
    /// Runs the groups of effect declarations one after another. A new group has to be called from
    /// here or from one of these methods; RegForms, for instance, is reached through RegControl and
    /// would be declared twice if it were listed too.
    /// </summary>
    private void RegEffects()
    {
        RegDamage();
        RegShields();
        RegDamageChanges();
        RegImmunities();
        RegLife();
        RegNumbers();
        RegControl();
        RegOrders();
        RegSkillUse();
        RegSummons();
        RegSearches();
        RegZones();
        RegShown();
        RegEnergy();
        RegHandCosts();
        RegPlayerCards();
    }

    private void RegDamage()
    {
        For<BuffDamage>().Choice<Enum_Buff.DamageType>("type", "伤害类型");
        // The fields that say where a value comes from and how it is scaled are shared by damage,
        // shields and energy bars. Changing one here changes the form of all three.
        var sourced = For(typeof(BuffDamage), typeof(BuffShield), typeof(BuffEnergyBar));
        sourced.Choice<Enum_Buff.DamageSource>("source", "攻击来源");
        sourced.Word("customDataTag", "自定义数据标签");
        sourced.Exact("skillRateFactorSN", "技能倍率系数", "1");
        sourced.Word("skillRateTag", "调整倍率标签");
        var damage = For<BuffDamage>();
        // Despite its ending this is a flag; the other Tag fields here are words that name a
        // parameter.
        damage.Flag("skillMultTag", "复合倍率", "False");
        // Gives Default as the starting choice, which the same field of BuffUseSkill does not.
        damage.Choice<Enum_Buff.SkillSelect>("skillSelect", "技能选择", "Default");
        damage.Flag("isNotShowDamage", "不显示伤害数值", "False");
        damage.Flag("isNotRecord", "不记录数据", "False");
        damage.Flag("banCrit", "禁暴击", "False");
        damage.Flag("isMustCrit", "必暴击", "False");
        damage.Flag("isStraightDamage", "直伤，不算防御", "False");
        damage.Flag("isNoAdditionalAttack", "不会触发附加伤害", "False");
        damage.Number("shakeXPerFrame", "X每帧偏移", "0");
        damage.Whole("shakeDuration", "半程帧数", "0");
        damage.Word("setCustomValue", "设置自定义伤害属性");
        // The one flag of damage that starts as True, so hits flash unless the record turns it
        // off. The spelling is the name of the field and has to stay.
        damage.Flag("isHitSpakle", "开启击中闪烁", "True");
    }

    private void RegShields()
    {
        // Damage is left out, since only shields and energy bars have a lasting value that a
        // second one can overlay.
        For(typeof(BuffShield), typeof(BuffEnergyBar)).Choice<Enum_Buff.OverlayValueType>("overlayValueType", "覆盖持续数值类型");
        For<BuffShield>().Reference("hitEffect", "护盾受击特效", nameof(EffectFactory));
        var cap = For<BuffStrongShield>();
        // By its label the largest share of damage taken from a single hit; skillParamTag names a
        // parameter for the same setting.
        cap.Exact("skillParamSN", "单次承害%", "0");
        cap.Word("skillParamTag", "标签参数");
        cap.Reference("buffId", "触发Buff", nameof(BuffFactory));
        cap.Flag("isImmune", "免疫本次伤害", "False");
    }

    private void RegDamageChanges()
    {
        // The six buffs differ only in the condition under which they change damage. The list of
        // changed attributes and the flag after it are common to them, and each condition is
        // declared on its own further down.
        var all = For(
            typeof(BuffAdjustDamageAttributeByDamageId), typeof(BuffAdjustDamageAttributeByTarget), typeof(BuffAdjustDamageAttributeByOwner),
            typeof(BuffAdjustDamageAttributeByDamageType), typeof(BuffAdjustDamageAttributeByDistance), typeof(BuffAdjustDamageAttributeCombineJudgeBuff));
        all.List<BuffAdjustDamageAttributeBaseFVO>("attributeList", "属性列表", "attributeType");
        // Takes the joined names instead of an enum, so a row can change a unit attribute or a
        // team attribute.
        all.Choice("attributeType", "属性类型", AllAttributes);
        all.Choice<Enum_Unit.AttributeNumType>("numberType", "值类型");
        all.Word("tag", "属性值标签");
        all.Exact("value_SN", "属性值", "0");
        all.End();
        // Stands after End, so it holds for the whole buff and not for single rows.
        all.Flag("isAimSelfMakeDammage", "释放者", "True");
        // The extra argument names a kind of buff, here damage; the next references, to a buff in
        // general, leave it out.
        For<BuffAdjustDamageAttributeByDamageId>().Reference("buff", "指定伤害buff", nameof(BuffFactory), "伤害");
        For(typeof(BuffAdjustDamageAttributeByTarget), typeof(BuffAdjustDamageAttributeByOwner)).Reference("buff", "指定buff", nameof(BuffFactory));
        For<BuffAdjustDamageAttributeByDamageType>().Choice<Enum_Buff.DamageType>("damageType", "伤害类型");
        For<BuffAdjustDamageAttributeByDistance>().Choice<Enum_Buff.JudgeType>("judgeType", "判断");
        For<BuffAdjustDamageAttributeByDistance>().Exact("distance_SN", "距离", "0");
        // The kinds come from NamesOf and not from a literal, so they follow the Question group.
        For<BuffAdjustDamageAttributeCombineJudgeBuff>().Reference("judgeBuff", "指定判断buff", nameof(BuffFactory), NamesOf(Group.Question, '#'));
        For<BuffAdjustDamageAttributeCombineJudgeBuff>().Choice<Enum_Buff.Target>("tTarget", "buff作用目标");
        For<BuffNAOffset>().Exact("valueSN", "伤害修正加法", "0");
        For<BuffNAOffset>().Word("valueTag", "伤害修正Tag");
        var most = For<BuffTSetMaxDamage>();
        // The same four field names as in RegDamage, but with another label for the source, which
        // is why this buff is not part of the shared schema there.
        most.Choice<Enum_Buff.DamageSource>("source", "来源");
        most.Word("customDataTag", "自定义数据标签");
        most.Exact("skillRateFactorSN", "技能倍率系数", "1");
        most.Word("skillRateTag", "调整倍率标签");
        For<BuffTakeDamage>().Exact("takeDamagePercent_SN", "承担百分比", "0");
        var more = For<BuffAdditionalAttack>();
        more.List<BuffAdditionalAttackFVO>("additionalBuffList", "附加buff列表", "additionalBuffId", ShowAdditionalBuffDetail);
        more.Reference("additionalBuffId", "附加buff", nameof(BuffFactory), "BUFF树");
        more.End();
        var normal = For<BuffNormalAttackAddHitBuff>();
        normal.Reference("buffTreeId", "buff树", nameof(BuffFactory));
        normal.Flag("isDamage", "伤害后添加", "False");
        normal.Flag("isHeal", "治疗后添加", "False");
    }

    private void RegImmunities()
    {
        For<BuffImmuneEffect>().Choice<Enum_Buff.BaseEffect>("immuneEffect", "免疫效果");
        // The same field name as for BuffImmuneEffect but with values from another enum, so the
        // two can't share a declaration.
        For<BuffImmuneSpecialEffect>().Choice<Enum_Buff.SpecialEffect>("immuneEffect", "特殊效果");
        For<BuffImmuneById>().Reference("buff", "指定buff", nameof(BuffFactory));
        // BuffImmuneDamageAddBuffById has all the fields of BuffImmuneDamage and adds
        // specificBuff, the damage it answers to.
        var damage = For(typeof(BuffImmuneDamage), typeof(BuffImmuneDamageAddBuffById));
        damage.Flag("isImmuneOnlyOne", "仅免疫一次", "False");
        damage.Flag("isFromSelf", "Buff来源为自身", "False");
        damage.Reference("buff", "添加buff", nameof(BuffFactory));
        damage.Flag("isShowImmune", "显示免疫数字", "True");
        For<BuffImmuneDamageAddBuffById>().Reference("specificBuff", "指定伤害", nameof(BuffFactory), "伤害");
        For<BuffImmuneLethalDamage>().Reference("buff", "执行buff", nameof(BuffFactory));
        // Named isShowImmuneDamage on BuffImmuneLethalDamageCA, while BuffImmuneDamageCA calls its
        // own flag isShowImmune.
        For<BuffImmuneLethalDamage>().Flag("isShowImmuneDamage", "展示免疫伤害", "True");
        For<BuffAntiInjure>().Reference("buff", "反伤buff", nameof(BuffFactory), "伤害");
        For<BuffAntiInjure>().Word("customTag", "反伤标签");
    }

    private void RegLife()
    {
        var hp = For<BuffSetHp>();
        hp.Choice<Enum_Unit.AttributeNumType>("type", "设置方式");
        hp.Exact("num_SN", "数值", "0");
        hp.Choice<Enum_Buff.DamageSource>("source", "攻击来源");
        hp.Word("customDataTag", "自定义数据标签");
        var revive = For<BuffRevive>();
        revive.Reference("buffId", "对复活目标施放Buff", nameof(BuffFactory));
        revive.Flag("isReviveCondition", "勾选兼容判断", "False");
        revive.Flag("isUseTargetPosition", "复活在目标位置", "False");
        var unit = For<BuffReviveUnit>();
        unit.Choice<Enum_Unit.SelfMask>("team", "阵营");
        unit.Reference("unit", "指定单位", nameof(UnitFactory));
        // The tags narrow down which units come back; buff is declared after End because it is one
        // setting for the whole revival.
        unit.List<UnitTagFVO>("targetTagList", "筛选标签", "tagId", ShowTagDetail);
        unit.Reference("tagId", "目标标签", nameof(TagFactory));
        unit.End();
        unit.Reference("buff", "添加Buff", nameof(BuffFactory));
    }

    private void RegNumbers()
    {
        var transfer = For<BuffAttributeTransfer>();
        transfer.Choice<Enum_Unit.AttributeType>("source", "源属性");
        transfer.Choice<Enum_Unit.AttributeType>("target", "目标属性");
        // Starts at 1, unlike most amounts here, which start at 0.
        transfer.Exact("percent_SN", "转化百分比", "1");
        var bonus = For<BuffAddAttributeByBuffId>();
        bonus.Reference("buff", "指定buff", nameof(BuffFactory));
        bonus.List<BuffAddAttributeByBuffIdFVO>("attributeList", "属性列表", "attributeType");
        bonus.Choice("attributeType", "属性类型", AllAttributes);
        bonus.Choice<Enum_Unit.AttributeNumType>("numberType", "值类型");
        bonus.Exact("value_SN", "属性值", "0");
        // Part of the row, so each attribute has its own level, while the buff that is looked for
        // is one for the whole record.
        bonus.Whole("level", "层数", "0");
        bonus.End();
        var skills = For<BuffAddSkillParam>();
        // The row is named by its tag, not by skillId, although skillId is declared first.
        skills.List<BuffAddSkillParamFVO>("skillParamList", "修改技能参数", "tag");
        skills.Reference("skillId", "技能ID", nameof(SkillFactory));
        skills.Word("tag", "技能属性标签");
        skills.Exact("valueSN", "属性值", "0");
        skills.Word("valueTag", "属性值Tag");
        // By its label it turns the value into a reduction. The spelling is the field's name and
        // must match the record.
        skills.Flag("isDercase", "是否减少属性值", "False");
        skills.End();
        For<BuffCopyTargetSnapshot>().Reference("targetBuffId", "指定buff", nameof(BuffFactory));
    }
}
