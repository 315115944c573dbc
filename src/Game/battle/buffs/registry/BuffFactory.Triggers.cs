public partial class BuffFactory
{
    /// <summary>
    /// Registers what whole trigger groups share before the helpers add properties of single kinds,
    /// so cooldown and executed buff come ahead of a kind's own conditions.
    /// </summary>
    private void RegTriggers()
    {
        var triggers = new ModSchema(this, NamesOf(Group.Trigger, ','));
        triggers.Whole("cooldownFrame", "cd时间", "1");
        triggers.Reference("buffId", "执行buff", nameof(BuffFactory));
        triggers.Flag("isRefreshSnapshot", "刷新快照|触发时重置属性", "False");
        // Self triggers need their own schema because their cooldown starts at 0 instead of 1 and
        // they get no snapshot flag here.
        var selfTriggers = new ModSchema(this, NamesOf(Group.SelfTrigger, ','));
        selfTriggers.Whole("cooldownFrame", "cd时间", "0");
        selfTriggers.Reference("buffId", "执行buff", nameof(BuffFactory));
        RegBattleTriggers();
        RegUnitTriggers();
        RegCardTriggers();
        RegSelfTriggers();
        RegWaiting();
    }

    /// <summary>
    /// Both kinds compare a number using the same enum, but under different keys, judgeType and
    /// condition, so they cannot share one registration. The restore trigger can also compare with
    /// the team's initial value, which is off by default.
    /// </summary>
    private void RegBattleTriggers()
    {
        var cost = For<BuffTriggerChangeCost>();
        cost.Choice<Enum_Buff.JudgeType>("judgeType", "判断类型");
        cost.Exact("cost_SN", "比较费用", "0");
        var restore = For<BuffTriggerCostRestoreChange>();
        restore.Choice<Enum_Buff.JudgeType>("condition", "判断类型|大于小于等于");
        restore.Exact("fixNum", "指定回费速率", "0");
        restore.Flag("compareWithTeamData", "是否与小队初始值比较", "False");
    }

    private void RegUnitTriggers()
    {
        // Five kinds share side with the TargetType enum. BuffTriggerDead also has a key named
        // side, but it takes Enum_Unit.Side, so it is registered apart below and must not be added
        // to this list.
        For(typeof(BuffTriggerHpBelow), typeof(BuffTriggerLoseShield), typeof(BuffTriggerGetShield), typeof(BuffTriggerBuffLevel), typeof(BuffTriggerBuffLevelByType))
            .Choice<Enum_Unit.TargetType>("side", "目标阵营");
        For<BuffTriggerHpBelow>().Exact("percent_SN", "血量小于百分比", "1");
        // The key is the same for both kinds while the factory differs, so the reference is split;
        // the level and its comparison are identical and are registered jointly below.
        For<BuffTriggerBuffLevel>().Reference("judgeBuffId", "指定buff", nameof(BuffFactory));
        For<BuffTriggerBuffLevelByType>().Reference("judgeBuffId", "指定buff类型", nameof(BuffTypeFactory));
        var level = For(typeof(BuffTriggerBuffLevel), typeof(BuffTriggerBuffLevelByType));
        level.Whole("judgeLevel", "指定等级", "0");
        level.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件");
        For<BuffTriggerSpecialEffect>().Choice<Enum_Buff.SpecialEffect>("specialEffect", "特殊效果");
        // The choice comes from the tag factory, narrowed to the 职业 category, rather than from the
        // buffs.
        For<BuffTriggerJobKilled>().Reference("jobId", "Buff", nameof(TagFactory), "职业");
        var dead = For<BuffTriggerDead>();
        dead.Choice<Enum_Unit.Side>("side", "阵营");
        // By its label this is the number of deaths per firing: the default 1 fires on every
        // death, while 3 would fire once for three deaths.
        dead.Whole("deadCount", "每死亡X触发一次", "1");
        dead.Flag("isIncludeSummon", "包含宠物", "False");
        For<BuffTriggerDeadByCamp>().Choice<Enum_Buff.TargetType>("camp", "阵营");
    }

    private void RegCardTriggers()
    {
        // These ten kinds react to dead characters' cards unless the flag is set. The two
        // same-card kinds further down are not among them.
        For(
            typeof(BuffTriggerGetCard), typeof(BuffTriggerLoseCardFromHandByAnyWay), typeof(BuffTriggerGetCardInHandByAnyWay), typeof(BuffTriggerUseCard),
            typeof(BuffTriggerBeforeUseCard), typeof(BuffTriggerDiscard), typeof(BuffTriggerExiled), typeof(BuffTriggerSameCardInHand), typeof(BuffTriggerChangeCard),
            typeof(BuffTriggerDrawCard)).Flag("isIgnoreDeadCard", "忽略死人的卡|死亡角色卡牌不触发效果", "False");
        var use = For<BuffTriggerUseCard>();
        use.Flag("isLeaderCard", "队长技触发", "False");
        use.Flag("isNotUseCardActionData", "不使用卡牌属性|不使用卡牌的ActionData", "False");
        // Both flags start as True, so skills and the discard button count as discards until a
        // user turns them off.
        var discard = For<BuffTriggerDiscard>();
        discard.Flag("isIncludeSkill", "包含技能", "True");
        discard.Flag("isIncludeDiscardBtn", "包含弃牌按钮", "True");
        var same = For<BuffTriggerSameCardInHand>();
        same.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件");
        same.Whole("handCount", "相同手牌数量", "0");
        same.Reference("cardEffect", "卡牌特效", nameof(BuffFactory), "卡牌特效");
        // Tag and count are common to both kinds, with the count starting at 1. The variant by tag
        // also gets a tag list and a choice of how that list is matched.
        var row = For(typeof(BuffTriggerUseSameCard), typeof(BuffTriggerUseSameCardByTag));
        row.Word("tag", "数量标签");
        row.Exact("count_SN", "数量", "1");
        RegTags(For<BuffTriggerUseSameCardByTag>(), "tagList", "标签列表");
        For<BuffTriggerUseSameCardByTag>().Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
    }

    private void RegSelfTriggers()
    {
        // The choice named type is the column of typeList, so it must stand between List and End.
        var hit = For<BuffSefTriggerGetDamage>();
        hit.List<DamageTypeFVO>("typeList", "伤害类型列表", "type");
        hit.Choice<Enum_Buff.DamageType>("type", "伤害类型");
        hit.End();
        For<BuffSefTriggerSetDamage>().Reference("targetBuffId", "伤害目标buff", nameof(BuffFactory));
        For<BuffSelfTriggerBeenHealed>().Flag("ignoreRecover", "无视秒回", "False");
        // The defaults differ: kills of any side count until isEnemyOnly is set, whereas isSkill
        // starts as True.
        var kill = For<BuffSelfTriggerKillWithSkill>();
        kill.Flag("isEnemyOnly", "只击杀敌人触发", "False");
        kill.Flag("isSkill", "技能击杀", "True");
        var other = For<BuffSelfTriggerByID>();
        other.Reference("buff", "指定buff", nameof(BuffFactory));
        other.Flag("isSelf", "仅检索自身", "False");
    }

    /// <summary>
    /// Covers the weather, environment and sustain-reset kinds. Both weatherId and env refer to
    /// WeatherFactory, but env is limited to the 基础环境 category.
    /// </summary>
    private void RegWaiting()
    {
        var weather = For<BuffOnWeatherChange>();
        weather.Reference("weatherId", "天气Id", nameof(WeatherFactory));
        weather.Reference("buffId", "BuffId", nameof(BuffFactory));
        var zone = For<BuffEnvTriggerByID>();
        zone.Reference("env", "指定环境", nameof(WeatherFactory), "基础环境");
        zone.Reference("addEnvBuff", "添加环境buff", nameof(BuffFactory));
        zone.Reference("removeEnvBuff", "移除环境buff", nameof(BuffFactory));
        // Holds two separate buff references, the target and the one to roll back to, with a frame
        // count between them that starts at 0.
        var later = For<BuffSelfTriggerResetSustain>();
        later.Reference("targetBuff", "目标buff", nameof(BuffFactory));
        later.Whole("frame", "帧数", "0");
        later.Reference("backtrackBuff", "回档buff", nameof(BuffFactory));
    }
}
