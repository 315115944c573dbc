public partial class BuffFactory
{
    /// <summary>Groups of kinds, by which the editor filters the buffs that it offers.</summary>
    [Flags]
    public enum Group
    {
        None = 0,

        /// <summary>They last.</summary>
        Lasting = 1,

        /// <summary>They wait for an event.</summary>
        Trigger = 2,

        /// <summary>They wait for an event of their own holder.</summary>
        SelfTrigger = 4,

        /// <summary>Other buffs can follow their level or change their duration.</summary>
        Amendable = 8,

        /// <summary>Cards can hold them.</summary>
        OfCard = 16,

        /// <summary>All holders can have them, cards included.</summary>
        General = 32,

        /// <summary>They change a card's view.</summary>
        OnCardView = 64,

        /// <summary>Buff trees branch at them.</summary>
        Question = 128,
    }

    // Names that the attributes of records refer to: these kinds lack a property that others share, or label it differently.
    internal const string Discard = "随机弃掉手牌";
    internal const string DiscardByTag = "弃除指定标签手牌";
    internal const string DiscardByIndex = "弃除指定位置手牌";
    internal const string DiscardFromDeckByTag = "弃除指定标签牌库卡";
    internal const string DispelByEffect = "驱散指定效果Buff";
    internal const string DrawDearest = "抽费用最高的卡";
    internal const string DrawBySkill = "抽指定技能卡";
    internal const string DrawAtAnyCost = $"{DrawDearest},{DrawBySkill}";
    internal const string ImmuneToEffect = "免疫效果";
    internal const string ImmuneToSpecialEffect = "免疫特殊效果";
    internal const string WaitForLevel = "战斗触发-Buff层级改变";
    internal const string WaitForLevelOfGroup = "战斗触发-Buff层级改变指定类型";
    internal const string WaitForSameCards = $"{WaitForSameCard},{WaitForSameTag}";
    internal const string NoteSum = $"{NoteSource},{NoteShield}";
    internal const string Find = $"{FindTargets},{FindForBuff}";
    internal const string CountUnits = $"{JudgeUnits},{NoteUnits}";
    internal const string JudgeCount = $"{JudgeUnits},{JudgeCards},{JudgeCardsByTag}";

    private const string FoundCard = "选择印卡";
    private const string Tree = "BUFF树";
    private const string JudgeUnits = "判断单位数量";
    private const string JudgeCards = "判断卡牌拥有数量";
    private const string JudgeCardsByTag = "判断指定Tag卡牌数量";
    private const string NoteUnits = "记录数据-指定Tag单位数量";
    private const string NoteSource = "记录数据-数据源";
    private const string NoteShield = "记录数据-目标护盾";
    private const string FindTargets = "替换目标列表";
    private const string FindForBuff = "检索单位添加buff";
    private const string WaitForSameCard = "卡牌触发-连续使用相同卡牌";
    private const string WaitForSameTag = "卡牌触发-连续使用指定tag卡牌";

    // The order is that in which editors offer the kinds.
    private static readonly Kind[] Kinds =
    [
        Of<BuffDamage, BuffDamageCA>("伤害"),
        Of<BuffEffect, BuffEffectCA>("特效"),
        Of<BuffRandomEffect, BuffRandomEffectCA>("随机特效"),
        Of<BuffAddEnergy, BuffAddEnergyCA>("修改能量"),
        Of<BuffAddEnergyByRevertSpeed, BuffAddEnergyByRevertSpeedCA>("恢复速度修改能量"),
        Of<BuffSound, BuffSoundCA>("音效", Group.General),
        Of<BuffSoundLoop, BuffSoundLoopCA>("循环音效", Group.Lasting | Group.Amendable),
        Of<BuffChangeAction, BuffChangeActionCA>("修改动作"),
        Of<BuffSustain, BuffSustainCA>("持续效果", Group.Lasting | Group.Amendable),
        Of<BuffDot, BuffDotCA>("周期效果", Group.Lasting | Group.Amendable),
        Of<BuffSpeedUpDot, BuffSpeedUpDotCA>("周期效果立即生效", Group.Lasting),
        Of<BuffSelfTriggerResetSustain, BuffSelfTriggerResetSustainCA>("重置周期", Group.Lasting),
        Of<BuffShield, BuffShieldCA>("护盾", Group.Lasting | Group.Amendable),
        Of<BuffEnergyBar, BuffEnergyBarCA>("硬直", Group.Lasting | Group.Amendable),
        Of<BuffStrikeShake, BuffStrikeShakeCA>("受击硬直", Group.Lasting | Group.Amendable),
        Of<BuffStrikeAction, BuffStrikeActionCA>("受击动作"),
        Of<BuffBreakAction, BuffBreakActionCA>("打断"),
        Of<BuffSuperArmor, BuffSuperArmorCA>("霸体", Group.Lasting | Group.Amendable),
        Of<BuffStun, BuffStunCA>("昏迷", Group.Lasting | Group.Amendable),
        Of<BuffInvisibel, BuffInvisibelCA>("隐形", Group.Lasting | Group.Amendable),
        Of<BuffSpecialWeatherResistance, BuffSpecialWeatherResistanceCA>("天气抗性", Group.Lasting | Group.Amendable),
        Of<BuffRevive, BuffReviveCA>("复活"),
        Of<BuffReviveUnit, BuffReviveUnitCA>("复活指定单位", Group.General),
        Of<BuffSpecialStun, BuffSpecialStunCA>("无视免疫的昏迷", Group.Lasting | Group.Amendable),
        Of<BuffIgnoreMagicReduce, BuffIgnoreMagicReduceCA>("无视魔法减免", Group.Lasting | Group.Amendable),
        Of<BuffIgnorePhysicalReduce, BuffIgnorePhysicalReduceCA>("无视物理减免", Group.Lasting | Group.Amendable),
        Of<BuffAdditionalAttack, BuffAdditionalAttackCA>("附加攻击", Group.Lasting | Group.Amendable),
        Of<BuffSetHp, BuffSetHpCA>("设置血量"),
        Of<BuffMarkTarget, BuffMarkTargetCA>("标记目标", Group.Lasting),
        Of<BuffImprison, BuffImprisonCA>("禁锢", Group.Lasting),
        Of<BuffCommandTarget, BuffCommandTargetCA>("执行指定命令"),
        Of<BuffCommand, BuffCommandCA>("执行移动命令", Group.Lasting | Group.Amendable),
        Of<BuffFreeze, BuffFreezeCA>("冻结", Group.Lasting | Group.Amendable),
        Of<BuffKnockUp, BuffKnockUpCA>("击飞"),
        Of<BuffBlink, BuffBlinkCA>("闪现"),
        Of<BuffDispelByType, BuffDispelByTypeCA>("驱散特殊效果", Group.General),
        Of<BuffDispelById, BuffDispelByIdCA>("驱散对应buff", Group.General),
        Of<BuffDispelByBuffType, BuffDispelByBuffTypeCA>("驱散对应buff类型"),
        Of<BuffTree, BuffTreeCA>(Tree, Group.General),
        Of<BuffBattleCost, BuffBattleCostCA>("战斗费用"),
        Of<BuffUseAllCost, BuffUseAllCostCA>("消耗所有cost", Group.General),
        Of<BuffWithFrameEvent, BuffWithFrameEventCA>("带帧事件", Group.General),
        Of<BuffAddChain, BuffAddChainCA>("增加连击点"),
        Of<BuffDrawCardBase, BuffDrawCardBaseCA>("抽卡", Group.General),
        Of<BuffDrawCardById, BuffDrawCardByIdCA>("抽指定卡", Group.General),
        Of<BuffDrawCardWithMaxCost, BuffDrawCardWithMaxCostCA>(DrawDearest, Group.General),
        Of<BuffDrawCardBySkill, BuffDrawCardBySkillCA>(DrawBySkill, Group.General),
        Of<BuffDrawTeamCard, BuffDrawTeamCardCA>("抽战术卡", Group.General),
        Of<BuffDrawGraveRandomCard, BuffDrawGraveRandomCardCA>("随机抽墓地卡", Group.General),
        Of<BuffChooseDeckCard, BuffChooseDeckCardCA>("牌库选牌"),
        Of<BuffFoundCard, BuffFoundCardCA>(FoundCard),
        Of<BuffDrawCardBelongToSelf, BuffDrawCardBaseCA>("检索目标自身卡牌", Group.General),
        Of<BuffCreateCardBase, BuffCreateCardBaseCA>("印目标卡", Group.OfCard),
        Of<BuffCreateCard, BuffCreateCardCA>("印卡", Group.General),
        Of<BuffCreateCardBySkillLv, BuffCreateCardBySkillLvCA>("印卡继承技能等级", Group.General),
        Of<BuffCallBackCard, BuffCallBackCardCA>("召回卡牌", Group.General),
        Of<BuffShadowCard, BuffShadowCardCA>("复制卡牌立即使用", Group.General),
        Of<BuffDrawCardByTags, BuffDrawCardByTagsCA>("标签检索", Group.General),
        Of<BuffDiscardCard, BuffDiscardCardCA>(Discard, Group.General),
        Of<BuffDiscardCardByTag, BuffDiscardCardByTagCA>(DiscardByTag, Group.General),
        Of<BuffDiscardCardByIndex, BuffDiscardCardByIndexCA>(DiscardByIndex, Group.General),
        Of<BuffDiscardDeckCardByTag, BuffDiscardDeckCardByTagCA>(DiscardFromDeckByTag, Group.General),
        Of<BuffDiscardDeckByIndex, BuffDiscardDeckByIndexCA>("弃除指定位置牌库卡", Group.General),
        Of<BuffDiscardHandByLeastCost, BuffDiscardHandByLeastCostCA>("弃除费用最低的手牌", Group.General),
        Of<BuffDiscardTargetCard, BuffDiscardTargetCardCA>("弃除目标牌", Group.General),
        Of<BuffDestroyCardByTag, BuffDestroyCardByTagCA>("摧毁指定Tag卡牌", Group.General),
        Of<BuffDestroyCardByCost, BuffDestroyCardByCostCA>("销毁指定费用卡牌", Group.General),
        Of<BuffDestoryCardByUnit, BuffDestoryCardByUnitCA>("销毁指定单位卡牌", Group.General),
        Of<BuffDestroyCardInHand, BuffDestroyCardInHandCA>("进入手牌销毁", Group.Lasting | Group.Amendable),
        Of<CardBuffReserveCardByCost, CardBuffReserveCardByCostCA>("保留指定费用手牌", Group.General),
        Of<CardBuffTopById, CardBuffTopByIdCA>("探底", Group.General),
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
        Of<BuffJudgeCardNum, BuffJudgeCardNumCA>(JudgeCards, Group.Question),
        Of<BuffJudgeCardCost, BuffJudgeCardCostCA>("判断卡牌费用"),
        Of<BuffJudgeJob, BuffJudgeJobCA>("判断职业", Group.Question),
        Of<BuffJudgeCost, BuffJudgeCostCA>("判断当前费用", Group.Question),
        Of<BuffJudgeTeam, BuffJudgeTeamCA>("判断阵营", Group.Question),
        Of<BuffJudgeAttribute, BuffJudgeAttributeCA>("判断属性", Group.Question),
        Of<BuffJudgeAttributeSelfAndTarget, BuffJudgeAttributeSelfAndTargetCA>("判断自身与目标属性", Group.Question),
        Of<BuffJudgeCurrentAction, BuffJudgeCurrentActionCA>("判断当前动作", Group.Question),
        Of<BuffJudgeSurvival, BuffJudgeSurvivalCA>("判断存活", Group.Question),
        Of<BuffJudgeCardNumByTag, BuffJudgeCardNumByTagCA>(JudgeCardsByTag, Group.Question),
        Of<BuffJudgeWeather, BuffJudgeWeatherCA>("判断天气", Group.Question),
        Of<BuffJudgeUnitCount, BuffJudgeUnitCountCA>(JudgeUnits, Group.Question),
        Of<BuffJudgeCardColor, BuffJudgeCardColorCA>("判断卡牌颜色", Group.OfCard | Group.Question),
        Of<BuffJudgeDamageType, BuffJudgeDamageTypeCA>("判断伤害类型", Group.Question),
        Of<BuffJudgeHpPrecent, BuffJudgeHpPrecentCA>("判断血量百分比", Group.Question),
        Of<BuffJudgeTeamBuffLevel, BuffJudgeTeamBuffLevelCA>("判断小队buff层级", Group.Question),
        Of<BuffJudgeTargetHasDebuff, BuffJudgeTargetHasDebuffCA>("判断目标有可驱散负面buff"),
        Of<BuffJudgeDeadByUnitId, BuffJudgeDeadByUnitIdCA>("判断指定单位存活", Group.Question),
        Of<BuffJudgeCostRestore, BuffJudgeCostRestoreCA>("判断回费速率", Group.Question),
        Of<BuffAddSkillParam, BuffAddSkillParamCA>("修改技能参数", Group.Lasting),
        Of<BuffCopyTargetSnapshot, BuffCopyTargetSnapshotCA>("复制快照"),
        Of<BuffChangeCardToOriginal, BuffChangeCardToOriginalCA>("换回初始卡牌", Group.General),
        Of<BuffChangeCardLasting, BuffChangeCardLastingCA>("持续替换卡牌", Group.Lasting | Group.Amendable),
        Of<BuffExchangeCard, BuffExchangeCardCA>("替换卡牌", Group.General),
        Of<BuffExchangeCardById, BuffExchangeCardByIdCA>("替换指定卡牌", Group.OfCard),
        Of<BuffExchangeTargetAction, BuffExchangeTargetActionCA>("替换动作", Group.Lasting | Group.Amendable),
        Of<BuffFindTargets, BuffFindTargetsCA>(FindTargets, Group.General),
        Of<BuffRefreshTime, BuffRefreshTimeCA>("刷新持续时间"),
        Of<BuffCallSummon, BuffCallSummonCA>("召唤物", Group.General),
        Of<BuffCallSummonByRandom, BuffCallSummonByRandomCA>("随机召唤物", Group.General),
        Of<BuffSummonExtra, BuffSummonExtraCA>("指定出生召唤物附加buff", Group.Lasting),
        Of<BuffAddToOwnSummon, BuffAddToOwnSummonCA>("对自身召唤物释放"),
        Of<CardBuffAddBuffByTag, CardBuffAddBuffByTagCA>("指定Tag卡牌添加buff", Group.General),
        Of<CardBuffAddBuffByIndex, CardBuffAddBuffByIndexCA>("指定序列号手牌添加buff", Group.General),
        Of<CardBuffAddBuffByCost, CardBuffAddBuffByCostCA>("指定费用卡牌添加buff", Group.General),
        Of<CardBuffAddBuffByRandom, CardBuffAddBuffByRandomCA>("随机数量的手牌添加buff", Group.General),
        Of<CardBuffSetCost, CardBuffSetCostCA>("设置卡牌费用", Group.OfCard),
        Of<CardBuffAddBuffToLocation, CardBuffAddBuffToLocationCA>("指定位置卡牌添加buff"),
        Of<BuffUseSkill, BuffUseSkillCA>("自动使用技能"),
        Of<BuffAddToTeam, BuffAddToTeamCA>("小队添加buff"),
        Of<BuffAddToCard, BuffAddToCardCA>("卡牌添加buff"),
        Of<BuffDispelAllBuff, BuffDispelAllBuffCA>("驱散所有可驱散buff", Group.General),
        Of<BuffDispelByBaseEffect, BuffDispelByBaseEffectCA>(DispelByEffect),
        Of<CardBuffCharge, CardBuffChargeCA>("卡牌充能", Group.OfCard),
        Of<BuffChangeBuff, BuffChangeBuffCA>("替换buff", Group.Lasting | Group.Amendable),
        Of<BuffExchangeInvalidBuff, BuffExchangeInvalidBuffCA>("替换未生效buff", Group.Lasting | Group.Amendable),
        Of<BuffSetDotAttribute, BuffSetDotAttributeCA>("设置周期buff属性", Group.Lasting | Group.Amendable),
        Of<BuffCantMove, BuffCantMoveCA>("禁止移动", Group.Lasting | Group.Amendable),
        Of<BuffCantNormalAttack, BuffCantNormalAttackCA>("禁止普攻", Group.Lasting | Group.Amendable),
        Of<BuffCantTurn, BuffCantTurnCA>("禁止转向", Group.Lasting | Group.Amendable),
        Of<BuffCantSkill, BuffCantSkillCA>("禁用技能", Group.Lasting | Group.Amendable),
        Of<BuffImmuneAlly, BuffImmuneAllyCA>("免疫友军", Group.Lasting | Group.Amendable),
        Of<BuffImmuneEnemy, BuffImmuneEnemyCA>("免疫敌方", Group.Lasting | Group.Amendable),
        Of<BuffCantBeHit, BuffCantBeHitCA>("不能被击中", Group.Lasting | Group.Amendable),
        Of<BuffImmuneDamage, BuffImmuneDamageCA>("免疫伤害", Group.Lasting | Group.Amendable),
        Of<BuffImmuneDamageAddBuffById, BuffImmuneDamageAddBuffByIdCA>("免疫指定伤害添加buff", Group.Lasting | Group.Amendable),
        Of<BuffTakeDamage, BuffTakeDamageCA>("承担伤害", Group.Lasting),
        Of<BuffEvasion, BuffEvasionCA>("闪避", Group.Lasting | Group.Amendable),
        Of<BuffTaunt, BuffTauntCA>("嘲讽", Group.Lasting | Group.Amendable),
        Of<BuffHalo, BuffHaloCA>("光环", Group.Lasting | Group.Amendable),
        Of<BuffSetSkillCost, BuffSetSkillCostCA>("修改技能费用", Group.General),
        Of<BuffRestoreSkillCost, BuffRestoreSkillCostCA>("还原技能费用", Group.General),
        Of<BuffCombineCard, BuffCombineCardCA>("组卡强化", Group.Lasting | Group.Amendable),
        Of<BuffEffectAmendment, BuffEffectAmendmentCA>("效果修正", Group.Lasting | Group.Amendable),
        Of<BuffAttributeTransfer, BuffAttributeTransferCA>("属性转换", Group.Lasting),
        Of<BuffPolymorph, BuffPolymorphCA>("变形术", Group.Lasting),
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
        Of<BuffTriggerUseSameCard, BuffTriggerUseSameCardCA>(WaitForSameCard, Group.Lasting | Group.Trigger),
        Of<BuffTriggerUseSameCardByTag, BuffTriggerUseSameCardByTagCA>(WaitForSameTag, Group.Lasting | Group.Trigger),
        Of<BuffTriggerChangeCard, BuffTriggerChangeCardCA>("卡牌触发-变卡", Group.Lasting | Group.Trigger),
        Of<BuffTriggerDrawCard, BuffTriggerDrawCardCA>("卡牌触发-印卡", Group.Lasting | Group.Trigger),
        Of<BuffTriggerGetCardInHandByAnyWay, BuffTriggerCardBaseCA>("卡牌触发-任意方式获得手牌", Group.Lasting | Group.Trigger),
        Of<BuffTriggerLoseCardFromHandByAnyWay, BuffTriggerCardBaseCA>("卡牌触发-任意方式失去手牌", Group.Lasting | Group.Trigger),
        Of<BuffTriggerHpBelow, BuffTriggerHpBelowCA>("战斗触发-血量不足", Group.Lasting | Group.Trigger),
        Of<BuffTriggerLoseShield, BuffTriggerLoseShieldCA>("战斗触发-失去护盾", Group.Lasting | Group.Trigger),
        Of<BuffTriggerGetShield, BuffTriggerGetShieldCA>("战斗触发-获取护盾", Group.Lasting | Group.Trigger),
        Of<BuffTriggerBuffLevel, BuffTriggerBuffLevelCA>(WaitForLevel, Group.Lasting | Group.Trigger),
        Of<BuffTriggerBuffLevelByType, BuffTriggerBuffLevelByTypeCA>(WaitForLevelOfGroup, Group.Lasting | Group.Trigger),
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
        Of<BuffChangeWeather, BuffChangeWeatherCA>("切换天气", Group.General),
        Of<BuffOnWeatherChange, BuffOnWeatherChangeCA>("天气变化", Group.Lasting | Group.Amendable),
        Of<BuffAddEnv, BuffAddEnvCA>("产生环境"),
        Of<BuffEnvAddDuration, BuffEnvAddDurationCA>("环境延时"),
        Of<BuffEnvAtOnce, BuffEnvAtOnceCA>("立即结算环境效果"),
        Of<BuffEnvTriggerByID, BuffEnvTriggerByIDCA>("天气触发-指定天气", Group.Lasting | Group.Amendable),
        Of<BuffRecordDataDamageSource, BuffRecordDataDamageSourceCA>(NoteSource, Group.General),
        Of<BuffRecordDataTargetShield, BuffRecordDataTargetShieldCA>(NoteShield),
        Of<BuffRecordDataAllTargetBuffLevelSum, BuffRecordDataAllTargetBuffLevelSumCA>("记录数据-所有目标Buff层数之和", Group.General),
        Of<BuffRecordDataCardNumByTag, BuffRecordDataCardNumByTagCA>("记录数据-指定Tag卡牌数量", Group.General),
        Of<BuffRecordDataUnitCountByTag, BuffRecordDataUnitCountByTagCA>(NoteUnits, Group.General),
        Of<BuffRecordBuffLevel, BuffRecordBuffLevelCA>("记录数据-获取指定Buff层数", Group.General),
        Of<BuffRecordCardCost, BuffRecordCardCostCA>("记录数据-卡牌费用", Group.OfCard),
        Of<BuffRecordDotDamage, BuffRecordDotDamageCA>("记录数据-周期伤害"),
        Of<BuffRecordAdjustCardCost, BuffRecordAdjustCardCostCA>("记录数据-费用变动", Group.OfCard),
        Of<BuffRecordEnvCountByID, BuffRecordEnvCountByIDCA>("记录数据-指定环境个数"),
        Of<BuffResteCD, BuffResteCDCA>("重置刷牌CD"),
        Of<BuffAdjustHandCost, BuffAdjustHandCostCA>("小队调整手牌费用", Group.Lasting | Group.Amendable),
        Of<BuffAdjustHandCostByTag, BuffAdjustHandCostByTagCA>("小队调整手牌费用指定Tag", Group.Lasting | Group.Amendable),
        Of<BuffAdjustHandCardByIndex, BuffAdjustHandCardByIndexCA>("小队调整手牌费用指定Index", Group.Lasting | Group.Amendable),
        Of<BuffAdjustTeamAttribute, BuffAdjustTeamAttributeCA>("调整小队属性", Group.Lasting | Group.Amendable),
        Of<BuffAddBuffAtTeamCard, BuffAddBuffAtTeamCardCA>("小队手牌变动添加buff", Group.Lasting),
        Of<BuffAdjustHandCostByCost, BuffAdjustHandCostByCostCA>("小队调整手牌费用指定费用", Group.Lasting | Group.Amendable),
        Of<CardBuffChangeNum, CardBuffChangeNumCA>("改变技能数量", Group.Lasting | Group.Amendable),
        Of<CardBuffSetStartAction, CardBuffSetStartActionCA>("动作开始释放buff", Group.Lasting | Group.Amendable),
        Of<CardBuffSetTag, CardBuffSetTagCA>("设置卡牌标签", Group.Lasting | Group.OfCard),
        Of<CardViewBuffEffect, CardViewBuffEffectCA>("卡牌特效", Group.Lasting | Group.OfCard),
        Of<CardViewBuffAddBuffById, CardViewBuffAddBuffByIdCA>("卡牌视图添加指定buff", Group.OfCard),
        Of<CardViewBuffDispelBuffById, CardViewBuffDispelBuffByIdCA>("卡牌视图驱散指定buff", Group.OfCard),
        Of<CardViewBuffBanDescription, CardViewBuffBanDescriptionCA>("禁用卡牌描述", Group.Lasting | Group.OnCardView),
        Of<CardViewBuffBanUseCard, CardViewBuffBanUseCardCA>("禁止使用卡牌", Group.Lasting | Group.OnCardView),
        Of<CardBuffLockCost, CardBuffLockCostCA>("锁定卡牌费用", Group.Lasting | Group.OfCard | Group.OnCardView),
        Of<BuffUseCard, BuffUseCardCA>("自动使用卡牌"),
        Of<BuffChangeUnitColor, BuffChangeUnitColorCA>("改变单位颜色", Group.Lasting | Group.Amendable),
        Of<LeaderBuffAddProcessById, LeaderBuffAddProcessByIdCA>("指定队长技充能", Group.General),
        Of<BuffKillUnit, BuffKillUnitCA>("致死"),
        Of<BuffAdjustDotFrame, BuffAdjustDotFrameCA>("调整Dot生效间隔"),
        Of<BuffCalculateCustormValue, BuffCalculateCustormValueCA>("计算自定义数据"),
        Of<BuffRandomCustomValue, BuffRandomCustomValueCA>("随机自定义数据"),
        Of<BuffSearchUnitAddBuff, BuffSearchUnitAddBuffCA>(FindForBuff),
        Of<BuffPowerEffect, BuffPowerEffectCA>("能量条特效", Group.Lasting | Group.Amendable),
        Of<BuffChangeOfPosition, BuffChangeOfPositionCA>("交换位置"),
        Of<BuffBanLeaderCard, BuffBanLeaderCardCA>("禁用队长技", Group.Lasting | Group.Amendable),
        Of<BuffStrongShield, BuffStrongShieldCA>("坚毅护盾", Group.Lasting | Group.Amendable),
        Of<BuffLoop, BuffLoopCA>("循环", Group.Lasting | Group.Amendable),
        Of<BuffChangeSustainEffect, BuffChangeSustainEffectCA>("替换持续特效", Group.Lasting | Group.Amendable),
        Of<BuffAdjustBullet, BuffAdjustBulletCA>("调整子弹", Group.Lasting | Group.Amendable),
        Of<BuffInjureToShare, BuffInjureToShareCA>("受伤共享", Group.Lasting | Group.Amendable),
        Of<BuffAntiInjure, BuffAntiInjureCA>("反伤", Group.Lasting | Group.Amendable),
        Of<BuffTSetMaxDamage, BuffTSetMaxDamageCA>("单次最大伤害", Group.Lasting | Group.Amendable),
        Of<BuffShuffleDeck, BuffShuffleDeckCA>("牌库重组", Group.General),
        Of<BuffImmuneEffect, BuffImmuneEffectCA>(ImmuneToEffect, Group.Lasting | Group.Amendable),
        Of<BuffImmuneSpecialEffect, BuffImmuneSpecialEffectCA>(ImmuneToSpecialEffect, Group.Lasting | Group.Amendable),
        Of<BuffImmuneLethalDamage, BuffImmuneLethalDamageCA>("免疫致命伤害", Group.Lasting | Group.Amendable),
        Of<BuffImmuneById, BuffImmuneByIdCA>("免疫指定Buff", Group.Lasting | Group.Amendable),
        Of<BuffAddAttributeByBuffId, BuffAddAttributeByBuffIdCA>("有指定Buff时添加属性", Group.Lasting | Group.Amendable),
        Of<BuffAdjustDamageAttributeByDamageId, BuffAdjustDamageAttributeByDamageIdCA>("修正伤害属性-指定伤害buff", Group.Lasting | Group.Amendable),
        Of<BuffAdjustDamageAttributeByTarget, BuffAdjustDamageAttributeByTargetCA>("修正伤害属性-指定目标buff", Group.Lasting | Group.Amendable),
        Of<BuffAdjustDamageAttributeByOwner, BuffAdjustDamageAttributeByOwnerCA>("修正伤害属性-指定自身buff", Group.Lasting | Group.Amendable),
        Of<BuffAdjustDamageAttributeByDamageType, BuffAdjustDamageAttributeByDamageTypeCA>("修正伤害属性-指定伤害类型", Group.Lasting | Group.Amendable),
        Of<BuffAdjustDamageAttributeByDistance, BuffAdjustDamageAttributeByDistanceCA>("修正伤害属性-距离", Group.Lasting | Group.Amendable),
        Of<BuffAdjustDamageAttributeCombineJudgeBuff, BuffAdjustDamageAttributeCombineJudgeBuffCA>("修正伤害属性-组合判断buff", Group.Lasting | Group.Amendable),
        Of<BuffAdjustSustainTimeById, BuffAdjustSustainTimeByIdCA>("调整持续时间-指定buff", Group.Lasting | Group.Amendable),
        Of<BuffAdjustSustainTimeByType, BuffAdjustSustainTimeByTypeCA>("调整持续时间-指定类型", Group.Lasting | Group.Amendable),
        Of<BuffAdjustSustainTimeByBuffType, BuffAdjustSustainTimeByBuffTypeCA>("调整持续时间-指定buff类型", Group.General),
        Of<BuffAdjustSustainTimeByBuffTypeSustain, BuffAdjustSustainTimeByBuffTypeSustainCA>("持续调整指定buff类型时间", Group.Lasting),
        Of<BuffNormalAttackAddHitBuff, BuffNormalAttackAddHitBuffCA>("普攻添加击中Buff", Group.Lasting | Group.Amendable),
        Of<BuffReduceDiscardCD, BuffReduceDiscardCDCA>("减少弃牌CD", Group.General),
        Of<BuffNextCardAddTempEffect, BuffNextCardAddTempEffectCA>("N张卡牌添加临时效果", Group.Lasting | Group.Amendable),
        Of<BuffRecordGetHitDamage, BuffRecordGetHitDamageCA>("记录受击伤害", Group.Lasting),
        Of<BuffResetGetHitDamageRecord, BuffResetGetHitDamageRecordCA>("清空受击记录"),
        Of<BuffDiscardBtnExtra, BuffDiscardBtnExtraCA>("小队-弃牌按钮额外效果", Group.Lasting),
        Of<BuffActiveNumberOfSuspendBullet, BuffActiveNumberOfSuspendBulletCA>("激活指定数量悬浮子弹"),
        Of<BuffBanCharge, BuffBanChargeCA>("禁用蓄力", Group.Lasting | Group.Amendable),
        Of<BuffAimTarget, BuffAimTargetCA>("瞄准目标", Group.Lasting | Group.Amendable),
        Of<BuffAimGround, BuffAimGroundCA>("瞄准地面", Group.Lasting),
        Of<BuffSetAutoDrawCardInterval, BuffSetAutoDrawCardIntervalCA>("设置自动发牌间隔", Group.Lasting),
        Of<BuffNAOffset, BuffNAOffsetCA>("普攻伤害修正", Group.Lasting),
        Of<BuffSkillVideo, BuffSkillVideoCA>("技能视频", Group.Lasting),
        Of<BuffChangeController, BuffChangeControllerCA>("切换控制器"),
        Of<BuffScaleEffect, BuffScaleEffectCA>("生成缩放特效", Group.Lasting | Group.Amendable),
        Of<BuffCoordinateMove, BuffCoordinateMoveCA>("单位平移", Group.Lasting),
        Of<BuffDispelByTag, BuffDispelByTagCA>("驱散指定标签buff"),
    ];

    private static Kind Of<TBuff, TRecord>(string name, Group groups = Group.None) where TBuff : BuffBase where TRecord : BuffBaseCA =>
        new(name, typeof(TBuff), typeof(TRecord), groups);

    /// <summary>The names of all kinds in the groups, sorted by group.</summary>
    internal static string NamesOf(Group groups) =>
        string.Join('#', Enum.GetValues<Group>().Where(group => group != Group.None && groups.HasFlag(group)).Select(static group => NamesOf(group, '#')));

    private static string NamesOf(Group groups, char separator) => string.Join(separator, Kinds.Where(kind => (kind.Groups & groups) != 0).Select(static kind => kind.Name));

    private readonly record struct Kind(string Name, Type Buff, Type Record, Group Groups);
}
