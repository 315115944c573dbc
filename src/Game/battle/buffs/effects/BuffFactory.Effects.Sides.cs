public partial class BuffFactory
{
    /// <summary>
    /// Describes the buffs that look for units. The three share target type, tags, filters, count
    /// and half width, and the narrower calls add what only some of them use.
    /// </summary>
    private void RegSearches()
    {
        For<BuffSearchUnitAddBuff>().Flag("isForceSearch", "强制检索", "False");
        var all = For(typeof(BuffHalo), typeof(BuffSearchUnitAddBuff), typeof(BuffFindTargets));
        all.Choice<Enum_Unit.TargetType>("targetType", "目标类型");
        RegUnitTags(all);
        RegAttributeFilter(all);
        all.Whole("targetCount", "目标数量", "0");
        RegHolderFilter(all);
        all.Exact("halfWidth_SN", "半宽", "0");
        // BuffFindTargets has no radius, only the half width above.
        For(typeof(BuffHalo), typeof(BuffSearchUnitAddBuff)).Exact("radius_SN", "检索半径", "0");
        For<BuffHalo>().Whole("intervalFrame", "间隔帧数", "0");
        // BuffAddToTeam joins for this one option and gets none of the search options.
        // BuffFindTargets is missing because it names no buff to add here.
        For(typeof(BuffHalo), typeof(BuffSearchUnitAddBuff), typeof(BuffAddToTeam)).Reference("buffId", "添加buff", nameof(BuffFactory));
        For(typeof(BuffSearchUnitAddBuff), typeof(BuffFindTargets)).Flag("isRandom", "随机目标", "False");
        For<BuffSearchUnitAddBuff>().Flag("useTargetProperty", "使用目标技能参数", "False");
    }

    private void RegZones()
    {
        var zone = For<BuffAddEnv>();
        zone.Reference("envId", "环境", nameof(WeatherFactory));
        // Counted in frames, not seconds; durationTag below gives the name for a duration that
        // comes from elsewhere.
        zone.Whole("duration", "持续帧数", "60");
        zone.Word("durationTag", "持续帧数标签");
        zone.Flag("isAtBattleCenter", "战场中心", "True");
        zone.Exact("offsetXSN", "X偏移", "0");
        // The three sides all start at False, so a record left at its defaults names no side for
        // the zone.
        zone.Flag("isToAlly", "作用友军", "False");
        zone.Flag("isToEnemy", "作用敌军", "False");
        zone.Flag("isToTeam3", "作用中立", "False");
        var longer = For<BuffEnvAddDuration>();
        longer.Whole("frameAdd", "增加帧数", "0");
        longer.Exact("radiusSN", "半径", "0");
        longer.List<BuffEnvAddDurationFVO>("envList", "环境列表", "envId");
        longer.Reference("envId", "环境", nameof(WeatherFactory));
        longer.End();
        // The key is env here and envId for the two buffs above, though all three refer to
        // WeatherFactory.
        For<BuffEnvAtOnce>().Reference("env", "环境", nameof(WeatherFactory));
        For<BuffEnvAtOnce>().Whole("interval", "间隔帧数", "1");
        // The resistance needs only to name the weather; level and duration belong to the change
        // alone.
        For(typeof(BuffChangeWeather), typeof(BuffSpecialWeatherResistance)).Reference("weatherId", "天气", nameof(WeatherFactory));
        For<BuffChangeWeather>().Whole("weatherLv", "天气等级", "0");
        For<BuffChangeWeather>().Whole("durationFrame", "持续帧数", "1");
    }

    private void RegShown()
    {
        var effect = For(typeof(BuffEffect), typeof(BuffScaleEffect));
        RegEffectPlace(effect);
        effect.Reference("effectId", "特效", nameof(EffectFactory));
        For<BuffEffect>().Flag("isUseSnapshotDirection", "使用攻击方向", "False");
        var random = For<BuffRandomEffect>();
        random.List<BuffRandomEffectFVO>("randomEffectList", "特效列表", "effectId");
        random.Reference("effectId", "特效", nameof(EffectFactory));
        // Called before End, so each entry of the list has its own placement, while BuffEffect has
        // one for the whole buff. Moving End above this line would change that.
        RegEffectPlace(random);
        random.End();
        For(typeof(BuffSound), typeof(BuffSoundLoop)).Reference("soundId", "音效", nameof(SoundFactory));
        For<BuffSoundLoop>().Flag("isStop", "结束时停止", "True");
        // Number is used for values of display, such as seconds, scales and offsets, whose keys
        // have no SN; the values of battle rules use Exact.
        For<BuffSoundLoop>().Number("duration", "淡出秒数", "0");
        var film = For<BuffSkillVideo>();
        film.Path("videoPath", "视频");
        film.List<BuffSkillVideoFVO>("buffList", "buff列表", "frame#buffId");
        film.Whole("frame", "视频帧", "0");
        film.Reference("buffId", "buff", nameof(BuffFactory));
        film.End();
        // Comes after End, so the looping film belongs to the buff and not to an entry of
        // buffList.
        film.Path("loopVideoPath", "循环视频");
        film.Whole("fadeInFrame", "淡入帧数", "0");
        film.Whole("fadeOutFrame", "淡出帧数", "0");
        // The effect itself and its placement were already given at the top, in the group shared
        // with BuffEffect; only the growth is added here.
        var growth = For<BuffScaleEffect>();
        growth.Number("initScale", "初始缩放", "0");
        growth.Number("scalePreFrame", "每帧缩放", "0");
        growth.Word("tag", "缩放标签");
        growth.Whole("afterScaleFrame", "缩放后停留帧数", "0");
        For<BuffPowerEffect>().Reference("effectId", "特效", nameof(EffectFactory));
        For<BuffPowerEffect>().Flag("isAbovePowerBar", "在能量条上方", "False");
        RegLooksOfUnits();
        var bullet = For<BuffAdjustBullet>();
        bullet.Reference("bulletId", "子弹", nameof(BulletFactory));
        bullet.Exact("speedSkillParamSN", "速度", "0");
        bullet.Word("speedSkillParamTag", "速度标签");
        bullet.Exact("durationSkillParamSN", "持续时间", "0");
        bullet.Word("durationSkillParamTag", "持续时间标签");
        For<BuffActiveNumberOfSuspendBullet>().Whole("num", "数量", "0");
        For<BuffActiveNumberOfSuspendBullet>().Whole("controllerIndex", "控制器序号", "1");
    }

    private void RegLooksOfUnits()
    {
        var colour = For<BuffChangeUnitColor>();
        // BuffChangeUnitColor divides these by 255, so they are meant to run from 0 to 255, and no
        // bound is passed here. The defaults give black. The strength below is not part of its
        // color property.
        colour.Whole("r", "R", "0");
        colour.Whole("g", "G", "0");
        colour.Whole("b", "B", "0");
        colour.Number("aNormalize", "强度", "0");
        var look = For<BuffChangeSustainEffect>();
        look.Reference("buffId", "指定buff", nameof(BuffFactory));
        // Makes four options for each of three moments, twelve in all: appearEffectId,
        // appearEffectPointType, appearOffsetX, appearOffsetY, then the same for sustain and
        // disappear. The keys are joined from parts, so a search for a full key won't find them.
        foreach (var (key, label) in new[] { ("appear", "出现"), ("sustain", "持续"), ("disappear", "消失") })
        {
            look.Reference(key + "EffectId", label + "特效", nameof(EffectFactory));
            look.Choice<Enum_Buff.EffectPoint>(key + "EffectPointType", label + "特效位置", "Effect");
            look.Number(key + "OffsetX", label + "X偏移", "0");
            look.Number(key + "OffsetY", label + "Y偏移", "0");
        }
    }

    private void RegEnergy()
    {
        For<BuffAddEnergy>().Exact("energySN", "能量", "0");
        For<BuffAddEnergyByRevertSpeed>().Exact("rateSN", "倍率", "1");
        var cost = For<BuffBattleCost>();
        // BuffBattleCost compares this text with "CustomData", and only then reads customDataTag.
        cost.Choice<Enum_Buff.DamageSource>("costSource", "费用来源");
        cost.Word("customDataTag", "自定义数据标签");
        cost.Exact("costRate_SN", "费用倍率", "1");
        // Lifts the cap in BuffBattleCost for energy gained; energy spent stays limited to what
        // the side holds.
        cost.Flag("bMore", "可以超过上限", "False");
        For(typeof(BuffBattleCost), typeof(BuffUseAllCost)).Flag("isRecord", "记录", "False");
        For<BuffUseCard>().Flag("isContainDeck", "包含牌库", "False");
        For<BuffUseCard>().Flag("isContainHand", "包含手牌", "False");
        var team = For<BuffAdjustTeamAttribute>();
        // Everything down to End describes one attribute, so one buff can change several, each
        // with its own number type, value and tag.
        team.List<TeamBuffAdjustAttributeFVO>("adjustTeamAttribute", "小队属性列表", "attributeType");
        team.Choice<Enum_Unit.TeamAttritebuteType>("attributeType", "属性类型");
        team.Choice<Enum_Unit.AttributeNumType>("numberType", "值类型");
        team.Exact("value_SN", "属性值", "0");
        team.Word("rateTag", "属性值标签");
        team.Flag("isAddAttribute", "增加属性", "True");
        team.End();
        For<LeaderBuffAddProcessById>().Reference("leaderId", "队长技条件", nameof(LeaderCardConditionFactory));
        For<LeaderBuffAddProcessById>().Whole("progress", "进度", "1");
    }

    private void RegHandCosts()
    {
        // Here cost_SN is the cost that the buff applies. For BuffNextCardAddTempEffect below the
        // same key is the cost to compare with, which is why that type is not in this group.
        For(typeof(BuffAdjustHandCost), typeof(BuffAdjustHandCostByCost), typeof(BuffAdjustHandCostByTag), typeof(BuffAdjustHandCardByIndex)).Exact("cost_SN", "费用", "0");
        // The cost to look for has its own key, since cost_SN is already taken by the line above.
        For<BuffAdjustHandCostByCost>().Exact("target_Cost_SN", "比较费用", "0");
        For<BuffAdjustHandCostByCost>().Choice<Enum_Buff.Condition>("condition", "条件");
        var tagged = For(typeof(BuffAdjustHandCostByTag), typeof(BuffNextCardAddTempEffect));
        RegTags(tagged, "tagList", "标签列表");
        tagged.Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
        For<BuffAdjustHandCardByIndex>().Whole("handIndexStart", "起始位置", "1");
        For<BuffAdjustHandCardByIndex>().Whole("handNum", "数量", "1");
        var hand = For<BuffAddBuffAtTeamCard>();
        hand.List<BuffAddBuffAtTeamCardFVO>("list", "buff列表", "buff");
        hand.Reference("buff", "buff", nameof(BuffFactory));
        // The list closes before the tags, so they are one condition for the whole buff and not
        // for each entry.
        hand.End();
        RegTags(hand, "judgeTagList", "判断标签列表");
        hand.Choice<Enum_Buff.CheckTagType>("judgeType", "检索方式");
        hand.Flag("isTargetsCardOnly", "仅目标自身卡牌", "False");
        For<BuffAddToCard>().Reference("buffId", "添加buff", nameof(BuffFactory));
        // Its tag options were already given above, together with BuffAdjustHandCostByTag.
        var next = For<BuffNextCardAddTempEffect>();
        next.Choice<Enum_Buff.Condition>("condition", "费用条件");
        next.Exact("cost_SN", "比较费用", "1");
        next.Flag("isOnlyMine", "仅自身卡牌", "False");
        next.Whole("times", "使用次数", "-1");
        next.Reference("buff", "添加buff", nameof(BuffFactory), ModsForCards);
    }
}
