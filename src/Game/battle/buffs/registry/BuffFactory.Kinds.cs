public partial class BuffFactory
{
    /// <summary>What kinds of buffs have in common; records are offered in these groups.</summary>
    [Flags]
    private enum Group
    {
        None = 0,

        /// <summary>They last.</summary>
        Lasting = 1,

        /// <summary>They wait for an event.</summary>
        Trigger = 2,

        /// <summary>They wait for a moment of their holder's fight.</summary>
        SelfTrigger = 4,

        /// <summary>Others can follow their level, or change their time.</summary>
        Amendable = 8,

        /// <summary>Cards can hold them.</summary>
        OfCard = 16,

        /// <summary>Everybody can hold them, cards included.</summary>
        General = 32,

        /// <summary>They change what is seen of a card.</summary>
        OnCardView = 64,

        /// <summary>Trees of buffs branch at them.</summary>
        Question = 128,
    }

    // The order is that in which editors offer the kinds.
    private static readonly Kind[] Kinds =
    [
        Of<BuffDamage, BuffDamageCA>("伤害"),
        Of<BuffSustain, BuffSustainCA>("持续效果", Group.Lasting | Group.Amendable),
        Of<BuffDot, BuffDotCA>("周期效果", Group.Lasting | Group.Amendable),
        Of<BuffSpeedUpDot, BuffSpeedUpDotCA>("周期效果立即生效", Group.Lasting),
        Of<BuffSelfTriggerResetSustain, BuffSelfTriggerResetSustainCA>("重置周期", Group.Lasting),
        Of<BuffStrikeAction, BuffStrikeActionCA>("受击动作"),
        Of<BuffDispelByType, BuffDispelByTypeCA>("驱散特殊效果", Group.General),
        Of<BuffDispelById, BuffDispelByIdCA>("驱散对应buff", Group.General),
        Of<BuffDispelByBuffType, BuffDispelByBuffTypeCA>("驱散对应buff类型"),
        Of<BuffTree, BuffTreeCA>("BUFF树", Group.General),
        Of<BuffJudgeBuffLevel, BuffJudgeBuffLevelCA>("判断层级", Group.Question),
        Of<BuffJudgeBuffType, BuffJudgeBuffTypeCA>("判断Buff类型", Group.Question),
        Of<BuffJudgeBuffList, BuffJudgeBuffListCA>("判断Buff列表"),
        Of<BuffJudgeTag, BuffJudgeTagCA>("判断标签数量", Group.Question),
        Of<BuffJudgeProbability, BuffJudgeProbabilityCA>("判断概率", Group.Question),
        Of<BuffJudgeCrit, BuffJudgeCritCA>("判断暴击", Group.Question),
        Of<BuffJudgeSkill, BuffJudgeSkillCA>("判断技能", Group.Question),
        Of<BuffJudgeDamageSource, BuffJudgeDamageSourceCA>("判断伤害", Group.Question),
        Of<BuffJudgeCardTag, BuffJudgeCardTagCA>("判断卡牌标签", Group.Question),
        Of<BuffJudgeCardIsOwner, BuffJudgeCardIsOwnerCA>("判断卡牌是自己的", Group.Question),
        Of<BuffJudgeCardCurrentCharge, BuffJudgeCardCurrentChargeCA>("判断卡牌当前充能数", Group.Question),
        Of<BuffJudgeCardChargeTotal, BuffJudgeCardChargeTotalCA>("判断卡牌总可充能数", Group.Question),
        Of<BuffJudgeCardNum, BuffJudgeCardNumCA>("判断卡牌拥有数量", Group.Question),
        Of<BuffJudgeCardCost, BuffJudgeCardCostCA>("判断卡牌费用"),
        Of<BuffJudgeJob, BuffJudgeJobCA>("判断职业", Group.Question),
        Of<BuffJudgeCost, BuffJudgeCostCA>("判断当前费用", Group.Question),
        Of<BuffJudgeTeam, BuffJudgeTeamCA>("判断阵营", Group.Question),
        Of<BuffJudgeAttribute, BuffJudgeAttributeCA>("判断属性", Group.Question),
        Of<BuffJudgeAttributeSelfAndTarget, BuffJudgeAttributeSelfAndTargetCA>("判断自身与目标属性", Group.Question),
        Of<BuffJudgeCurrentAction, BuffJudgeCurrentActionCA>("判断当前动作", Group.Question),
        Of<BuffJudgeSurvival, BuffJudgeSurvivalCA>("判断存活", Group.Question),
        Of<BuffJudgeCardNumByTag, BuffJudgeCardNumByTagCA>("判断指定Tag卡牌数量", Group.Question),
        Of<BuffJudgeWeather, BuffJudgeWeatherCA>("判断天气", Group.Question),
        Of<BuffJudgeUnitCount, BuffJudgeUnitCountCA>("判断单位数量", Group.Question),
        Of<BuffJudgeCardColor, BuffJudgeCardColorCA>("判断卡牌颜色", Group.OfCard | Group.Question),
        Of<BuffJudgeDamageType, BuffJudgeDamageTypeCA>("判断伤害类型", Group.Question),
        Of<BuffJudgeHpPrecent, BuffJudgeHpPrecentCA>("判断血量百分比", Group.Question),
        Of<BuffJudgeTeamBuffLevel, BuffJudgeTeamBuffLevelCA>("判断小队buff层级", Group.Question),
        Of<BuffJudgeTargetHasDebuff, BuffJudgeTargetHasDebuffCA>("判断目标有可驱散负面buff"),
        Of<BuffJudgeDeadByUnitId, BuffJudgeDeadByUnitIdCA>("判断指定单位存活", Group.Question),
        Of<BuffJudgeCostRestore, BuffJudgeCostRestoreCA>("判断回费速率", Group.Question),
        Of<BuffRefreshTime, BuffRefreshTimeCA>("刷新持续时间"),
        Of<BuffDispelAllBuff, BuffDispelAllBuffCA>("驱散所有可驱散buff", Group.General),
        Of<BuffDispelByBaseEffect, BuffDispelByBaseEffectCA>("驱散指定效果Buff"),
        Of<BuffChangeBuff, BuffChangeBuffCA>("替换buff", Group.Lasting | Group.Amendable),
        Of<BuffExchangeInvalidBuff, BuffExchangeInvalidBuffCA>("替换未生效buff", Group.Lasting | Group.Amendable),
        Of<BuffSetDotAttribute, BuffSetDotAttributeCA>("设置周期buff属性", Group.Lasting | Group.Amendable),
        Of<BuffEffectAmendment, BuffEffectAmendmentCA>("效果修正", Group.Lasting | Group.Amendable),
        Of<BuffTriggerFirstBattleStart, BuffTriggerFirstBattleStartCA>("触发-第一场战斗开始", Group.Lasting | Group.Trigger),
        Of<BuffTriggerBattleStart, BuffTriggerBattleStartCA>("触发-战斗开始", Group.Lasting | Group.Trigger),
        Of<BuffTriggerFightEnd, BuffTriggerFightEndCA>("触发-战斗结束", Group.Lasting | Group.Trigger),
        Of<BuffTriggerPressDiscardBtn, BuffTriggerPressDiscardBtnCA>("触发-刷牌按钮", Group.Lasting | Group.Trigger),
        Of<BuffTriggerFirstAdjust, BuffTriggerFirstAdjustCA>("触发-第一次进入整备阶段", Group.Lasting | Group.Trigger),
        Of<BuffTriggrtCardShuffle, BuffTriggrtCardShuffleCA>("触发-洗牌", Group.Lasting | Group.Trigger),
        Of<BuffTriggerDiscardCardActive, BuffTriggerBaseCA>("触发-弃牌按钮充能完成", Group.Lasting | Group.Trigger),
        Of<BuffTriggerGetCard, BuffTriggerGetCardCA>("卡牌触发-进入手牌", Group.Lasting | Group.Trigger),
        Of<BuffTriggerUseCard, BuffTriggerUseCardCA>("卡牌触发-使用卡牌", Group.Lasting | Group.Trigger),
        Of<BuffTriggerBeforeUseCard, BuffTriggerBeforeUseCardCA>("卡牌触发-使用卡牌之前", Group.Lasting | Group.Trigger),
        Of<BuffTriggerDiscard, BuffTriggerDiscardCA>("卡牌触发-弃牌", Group.Lasting | Group.Trigger),
        Of<BuffTriggerExiled, BuffTriggerExiledCA>("卡牌触发-被放逐", Group.Lasting | Group.Trigger),
        Of<BuffTriggerSameCardInHand, BuffTriggerSameCardInHandCA>("卡牌触发-监测进手相同牌", Group.Lasting | Group.Trigger),
        Of<BuffTriggerUseSameCard, BuffTriggerUseSameCardCA>("卡牌触发-连续使用相同卡牌", Group.Lasting | Group.Trigger),
        Of<BuffTriggerUseSameCardByTag, BuffTriggerUseSameCardByTagCA>("卡牌触发-连续使用指定tag卡牌", Group.Lasting | Group.Trigger),
        Of<BuffTriggerChangeCard, BuffTriggerChangeCardCA>("卡牌触发-变卡", Group.Lasting | Group.Trigger),
        Of<BuffTriggerDrawCard, BuffTriggerDrawCardCA>("卡牌触发-印卡", Group.Lasting | Group.Trigger),
        Of<BuffTriggerGetCardInHandByAnyWay, BuffTriggerCardBaseCA>("卡牌触发-任意方式获得手牌", Group.Lasting | Group.Trigger),
        Of<BuffTriggerLoseCardFromHandByAnyWay, BuffTriggerCardBaseCA>("卡牌触发-任意方式失去手牌", Group.Lasting | Group.Trigger),
        Of<BuffTriggerHpBelow, BuffTriggerHpBelowCA>("战斗触发-血量不足", Group.Lasting | Group.Trigger),
        Of<BuffTriggerLoseShield, BuffTriggerLoseShieldCA>("战斗触发-失去护盾", Group.Lasting | Group.Trigger),
        Of<BuffTriggerGetShield, BuffTriggerGetShieldCA>("战斗触发-获取护盾", Group.Lasting | Group.Trigger),
        Of<BuffTriggerBuffLevel, BuffTriggerBuffLevelCA>("战斗触发-Buff层级改变", Group.Lasting | Group.Trigger),
        Of<BuffTriggerBuffLevelByType, BuffTriggerBuffLevelByTypeCA>("战斗触发-Buff层级改变指定类型", Group.Lasting | Group.Trigger),
        Of<BuffTriggerSpecialEffect, BuffTriggerSpecialEffectCA>("战斗触发-特殊效果", Group.Lasting | Group.Trigger),
        Of<BuffTriggerJobKilled, BuffTriggerJobKilledCA>("战斗触发-职业阵亡", Group.Lasting | Group.Trigger),
        Of<BuffTriggerChangeUnitCount, BuffTriggerChangeUnitCountCA>("战斗触发-单位数量变动", Group.Lasting | Group.Trigger),
        Of<BuffTriggerChangeCost, BuffTriggerChangeCostCA>("战斗触发-战斗费用变动", Group.Lasting | Group.Trigger),
        Of<BuffTriggerDead, BuffTriggerDeadCA>("战斗触发-单位死亡", Group.Lasting | Group.Trigger),
        Of<BuffTriggerDeadByCamp, BuffTriggerDeadByCampCA>("战斗触发-阵营单位死亡", Group.Lasting | Group.Trigger),
        Of<BuffTriggerCostRestoreChange, BuffTriggerCostRestoreChangeCA>("战斗触发-回费速率变化", Group.Lasting | Group.Trigger),
        Of<BuffSelfTriggerGetDeadlyDamage, BuffSelfTriggerGetDeadlyDamageCA>("自身触发-受到致命伤害", Group.Lasting | Group.SelfTrigger),
        Of<BuffSelfTriggerBeenHealed, BuffSelfTriggerBeenHealedCA>("自身触发-受到治疗", Group.Lasting | Group.SelfTrigger),
        Of<BuffSelfTriggerNormalAttack, BuffSelfTriggerNormalAttackCA>("自身触发-普通攻击", Group.Lasting | Group.SelfTrigger),
        Of<BuffSelfTriggerUseSkill, BuffSelfTriggerUseSkillCA>("自身触发-施放技能", Group.Lasting | Group.SelfTrigger),
        Of<BuffSelfTriggerKillWithSkill, BuffSelfTriggerKillWithSkillCA>("自身触发-技能击杀", Group.Lasting | Group.SelfTrigger),
        Of<BuffSefTriggerGetDamage, BuffSefTriggerGetDamageCA>("自身触发-受击触发", Group.Lasting | Group.SelfTrigger),
        Of<BuffSefTriggerSetDamage, BuffSefTriggerSetDamageCA>("自身触发-造成伤害", Group.Lasting | Group.SelfTrigger),
        Of<BuffSelfTriggerUnitKilled, BuffSelfTriggerUnitKilledCA>("自身触发-单位阵亡", Group.Lasting | Group.SelfTrigger),
        Of<BuffSelfTriggerParry, BuffSelfTriggerParryCA>("自身触发-招架触发", Group.Lasting | Group.SelfTrigger),
        Of<BuffSelfTriggerByID, BuffSelfTriggerByIDCA>("自身触发-指定buff", Group.Lasting | Group.SelfTrigger),
        Of<BuffSelfTriggerWeatherChange, BuffSelfTriggerWeatherChangeCA>("自身触发-天气改变", Group.Lasting | Group.SelfTrigger),
        Of<BuffOnWeatherChange, BuffOnWeatherChangeCA>("天气变化", Group.Lasting | Group.Amendable),
        Of<BuffEnvTriggerByID, BuffEnvTriggerByIDCA>("天气触发-指定天气", Group.Lasting | Group.Amendable),
        Of<BuffRecordDataDamageSource, BuffRecordDataDamageSourceCA>("记录数据-数据源", Group.General),
        Of<BuffRecordDataTargetShield, BuffRecordDataTargetShieldCA>("记录数据-目标护盾"),
        Of<BuffRecordDataAllTargetBuffLevelSum, BuffRecordDataAllTargetBuffLevelSumCA>("记录数据-所有目标Buff层数之和", Group.General),
        Of<BuffRecordDataCardNumByTag, BuffRecordDataCardNumByTagCA>("记录数据-指定Tag卡牌数量", Group.General),
        Of<BuffRecordDataUnitCountByTag, BuffRecordDataUnitCountByTagCA>("记录数据-指定Tag单位数量", Group.General),
        Of<BuffRecordBuffLevel, BuffRecordBuffLevelCA>("记录数据-获取指定Buff层数", Group.General),
        Of<BuffRecordCardCost, BuffRecordCardCostCA>("记录数据-卡牌费用", Group.OfCard),
        Of<BuffRecordDotDamage, BuffRecordDotDamageCA>("记录数据-周期伤害"),
        Of<BuffRecordAdjustCardCost, BuffRecordAdjustCardCostCA>("记录数据-费用变动", Group.OfCard),
        Of<BuffRecordEnvCountByID, BuffRecordEnvCountByIDCA>("记录数据-指定环境个数"),
        Of<BuffAdjustDotFrame, BuffAdjustDotFrameCA>("调整Dot生效间隔"),
        Of<BuffCalculateCustormValue, BuffCalculateCustormValueCA>("计算自定义数据"),
        Of<BuffRandomCustomValue, BuffRandomCustomValueCA>("随机自定义数据"),
        Of<BuffLoop, BuffLoopCA>("循环", Group.Lasting | Group.Amendable),
        Of<BuffImmuneEffect, BuffImmuneEffectCA>("免疫效果", Group.Lasting | Group.Amendable),
        Of<BuffImmuneSpecialEffect, BuffImmuneSpecialEffectCA>("免疫特殊效果", Group.Lasting | Group.Amendable),
        Of<BuffImmuneById, BuffImmuneByIdCA>("免疫指定Buff", Group.Lasting | Group.Amendable),
        Of<BuffAdjustSustainTimeById, BuffAdjustSustainTimeByIdCA>("调整持续时间-指定buff", Group.Lasting | Group.Amendable),
        Of<BuffAdjustSustainTimeByType, BuffAdjustSustainTimeByTypeCA>("调整持续时间-指定类型", Group.Lasting | Group.Amendable),
        Of<BuffAdjustSustainTimeByBuffType, BuffAdjustSustainTimeByBuffTypeCA>("调整持续时间-指定buff类型", Group.General),
        Of<BuffAdjustSustainTimeByBuffTypeSustain, BuffAdjustSustainTimeByBuffTypeSustainCA>("持续调整指定buff类型时间", Group.Lasting),
        Of<BuffRecordGetHitDamage, BuffRecordGetHitDamageCA>("记录受击伤害", Group.Lasting),
        Of<BuffResetGetHitDamageRecord, BuffResetGetHitDamageRecordCA>("清空受击记录"),
        Of<BuffDispelByTag, BuffDispelByTagCA>("驱散指定标签buff"),
        .. EffectKinds(),
    ];

    private static Kind Of<TBuff, TRecord>(string name, Group groups = Group.None) where TBuff : BuffBase where TRecord : BuffBaseCA =>
        new(name, typeof(TBuff), typeof(TRecord), groups);

    private static string NamesOf(Group groups, char separator) => string.Join(separator, Kinds.Where(kind => (kind.Groups & groups) != 0).Select(static kind => kind.Name));

    private readonly record struct Kind(string Name, Type Buff, Type Record, Group Groups);
}
