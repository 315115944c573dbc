/// <summary>The constants of every battle.</summary>
public class BattleConfig(BattleConfigCA ca) : ConfigBase<BattleConfigCA>(ca)
{
    /// <summary>The digits of a card's usual cost, of a lowered one and of a raised one.</summary>
    public BattleInfoNumberCA? cardCostNormalCA;
    public BattleInfoNumberCA? cardCostBuffCA;
    public BattleInfoNumberCA? cardCostDebuffCA;

    /// <summary>How much stronger foes are at each level.</summary>
    public GrowthAttributeMultiCA? growthAttributeMultiCA;

    public override void InitParams()
    {
        base.InitParams();
        // A battle without a screen has no pictures.
        if (CBus.Instance.HasFactory(nameof(BattleInfoFactory)))
        {
            cardCostNormalCA = ca.cardCostNormalID.GetCA<BattleInfoNumberCA>();
            cardCostBuffCA = ca.cardCostBuffID.GetCA<BattleInfoNumberCA>();
            cardCostDebuffCA = ca.cardCostDebuffID.GetCA<BattleInfoNumberCA>();
        }
        growthAttributeMultiCA = ca.growthAttributeMultiId.GetCA<GrowthAttributeMultiCA>();
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        cardCostNormalCA = cardCostBuffCA = cardCostDebuffCA = null;
        growthAttributeMultiCA = null;
    }
}

/// <summary>The constants of every battle.</summary>
public class BattleConfigCA : ConfigCA
{
    [Obsolete, Property("最大随机关卡数")] public int maxRandomWaveCount = 3;
    [Property("敌人最大等级|适用于自适应等级的敌人")] public int enemyLvMax = 100;
    [Reference<BattleInfoFactory>("标签模型")] public FactoryOrder battleTagCA = new();
    [Property("标签出现间隔（帧）")] public int battleTagCD = 60;
    [Property("标签清理间隔（帧）|清除间隔后未生成视图的标签")] public int battleTagClearCD = 180;
    [Reference<GrowthFactory>("属性倍率配置", "基础属性倍率")] public FactoryOrder growthAttributeMultiId = new();
    [Property("胜利结算延迟")] public int victoryDelay;
    [Property("击飞每秒旋转次数")] public double knockUpTurnRound = 1;
    [Property("摩擦力，影响击退")] public long frictionSN = 100;
    [Property("重力")] public long gravitySN = 100;
    [Obsolete, Property("击飞定点滞空帧数")] public int hangTime;
    [Property("目标隐身发呆帧数")] public int targetInvisibleDelayFrame = 120;
    [Reference<UnitFactory>("系统单位|用来产生Buff")] public FactoryOrder sysUnit = new();
    [Reference<EffectFactory>("格挡特效")] public FactoryOrder blockEffectId = new();
    [Reference<EffectFactory>("角色受击震动", "角色受击震动")] public FactoryOrder roleShakeEffectId = new();

    [Heading("战斗信息")]
    [Reference<BattleInfoFactory>("我方普攻")] public FactoryOrder battleInfoAllyNAId = new();

    [Reference<BattleInfoFactory>("我方技能")] public FactoryOrder battleInfoAllySAId = new();
    [Reference<BattleInfoFactory>("我方真实")] public FactoryOrder battleInfoAllyRAId = new();
    [Reference<BattleInfoFactory>("我方治疗")] public FactoryOrder battleInfoAllyHAId = new();
    [Reference<BattleInfoFactory>("我方免疫")] public FactoryOrder battleInfoAllyImmuneId = new();
    [Reference<BattleInfoFactory>("我方吸收")] public FactoryOrder battleInfoAllyAbsorbId = new();
    [Property("我方大数字")] public List<BattleConfigBattleInfoBAFVO> battleInfoAllyBAList = [];
    [Reference<BattleInfoFactory>("敌方普攻")] public FactoryOrder battleInfoEnemyNAId = new();
    [Reference<BattleInfoFactory>("敌方技能")] public FactoryOrder battleInfoEnemySAId = new();
    [Reference<BattleInfoFactory>("敌方真实")] public FactoryOrder battleInfoEnemyRAId = new();
    [Reference<BattleInfoFactory>("敌方治疗")] public FactoryOrder battleInfoEnemyHAId = new();
    [Reference<BattleInfoFactory>("敌方免疫")] public FactoryOrder battleInfoEnemyImmuneId = new();
    [Reference<BattleInfoFactory>("敌方吸收")] public FactoryOrder battleInfoEnemyAbsorbId = new();
    [Property("敌方大数字")] public List<BattleConfigBattleInfoBAFVO> battleInfoEnemyBAList = [];
    [Path("血条预制件地址")] public string hpBarPrefab = "";

    [Heading("特效")]
    [Reference<EffectFactory>("手动弃牌特效")] public FactoryOrder discardAllEffectId = new();

    [Reference<EffectFactory>("卡牌使用特效")] public FactoryOrder cardActiveEffectId = new();
    [Reference<EffectFactory>("攻击区域斜线")] public FactoryOrder attackSignDiagonalId = new();
    [Reference<EffectFactory>("攻击区域方向")] public FactoryOrder attackSignDirectionId = new();
    [Reference<EffectFactory>("友军单位选中")] public FactoryOrder selectRoleAllyId = new();
    [Reference<EffectFactory>("卡牌选中特效")] public FactoryOrder cardChosenEffectId = new();
    [Reference<EffectFactory>("卡牌能破解特效|持续效果")] public FactoryOrder cardAnswerEffectId = new();
    [Obsolete, Reference<EffectFactory>("卡牌充能特效")] public FactoryOrder cardChargeEffectId = new();
    [Reference<EffectFactory>("卡牌变卡特效")] public FactoryOrder cardChangeEffectId = new();
    [Reference<EffectFactory>("卡牌销毁效果")] public FactoryOrder cardDestroyEffectId = new();
    [Obsolete, Reference<EffectFactory>("卡牌强化持续效果")] public FactoryOrder cardBuffSustainEffectId = new();
    [Reference<EffectFactory>("卡牌角色死亡出现效果")] public FactoryOrder cardOwnerDeadAppearEffectId = new();
    [Reference<EffectFactory>("卡牌角色死亡效果")] public FactoryOrder cardOwnerDeadEffectId = new();
    [Reference<EffectFactory>("卡牌角色死亡消失效果")] public FactoryOrder cardOwnerDeadDisappearEffectId = new();
    [Reference<BulletFactory>("卡牌使用拖尾")] public FactoryOrder cardUseEffectId = new();
    [Reference<EffectFactory>("卡牌拖拽特效")] public FactoryOrder cardDragEffectId = new();
    [Reference<EffectFactory>("卡牌加费特效")] public FactoryOrder cardAddCostEffectId = new();
    [Reference<EffectFactory>("卡牌减费特效")] public FactoryOrder cardSubCostEffectId = new();
    [Reference<EffectFactory>("箭头线帧序列Id")] public FactoryOrder arrowUnitEffectId = new();
    [Reference<EffectFactory>("箭头尖帧序列Id")] public FactoryOrder effectArrowTopId = new();

    [Heading("卡牌")]
    [Property("初始手牌数量")] public int handCardStartNum = 3;

    [Property("初始手牌上限|传统意义的玩家卡牌数量")] public int handCardNumMax = 7;
    [Property("最大手牌数量|游戏里不会超过这个")] public int handCardNumMaxFinal = 30;
    [Property("过波抽牌数量")] public int drawCardNumAfterBattle = 4;
    [Property("弃牌补牌数量")] public int discardBtnDrawCardNum = 1;
    [Property("弃牌按钮CD帧数")] public int discardBtnCooldownFrame = 1080;
    [Property("自动发牌间隔")] public int autoDrawCardInterval = 180;
    [Property("初始能量")] public int startCost;
    [Property("费用上限")] public long maxCost = 120000;
    [Property("每帧费用回复")] public long costRestorePerFrame_SN;
    [Property("队长Y偏移|队长技操作时Y轴最大偏移")] public double leaderCardOffsetYMax;
    [Reference<EffectFactory>("队长技充满|充满进度一次性效果")] public FactoryOrder leaderCardReadyEffectId = new();
    [Reference<EffectFactory>("队长技可用|持续效果")] public FactoryOrder leaderCardEnableEffectId = new();
    [Reference<EffectFactory>("队长技充能消失")] public FactoryOrder leaderCardDisappearEffectId = new();
    [Reference<EffectFactory>("弃牌按钮出现")] public FactoryOrder discardBtnAppearEffectId = new();
    [Reference<EffectFactory>("弃牌按钮持续|持续效果")] public FactoryOrder discardBtnEnableEffectId = new();
    [Reference<EffectFactory>("点击弃牌按钮")] public FactoryOrder discardBtnDisappearEffectId = new();
    [Reference<TagFactory>("决一标签|使用这个标签的卡牌会被存储进决一卡池")] public FactoryOrder tagUseOnceId = new();

    [Heading("玩家buff", "_playerBuffLine")]
    [Reference<BuffFactory>("红Buff")] public FactoryOrder playerBuffRedID = new();

    [Reference<BuffFactory>("蓝Buff")] public FactoryOrder playerBuffBlueID = new();
    [Reference<BuffFactory>("黄Buff")] public FactoryOrder playerBuffYellowID = new();
    [Reference<BuffFactory>("绿Buff")] public FactoryOrder playerBuffGreenID = new();
    [Reference<BuffFactory>("紫Buff")] public FactoryOrder playerBuffPurpleID = new();

    [Heading("玩家buff特效", "_playerBuffEffectLine")]
    [Reference<EffectFactory>("红Buff特效")] public FactoryOrder playerBuffEffectRedID = new();

    [Reference<EffectFactory>("蓝Buff特效")] public FactoryOrder playerBuffEffectBlueID = new();
    [Reference<EffectFactory>("黄Buff特效")] public FactoryOrder playerBuffEffectYellowID = new();
    [Reference<EffectFactory>("红Buff特效")] public FactoryOrder playerBuffEffectGreenID = new();
    [Reference<EffectFactory>("红Buff特效")] public FactoryOrder playerBuffEffectPurpleID = new();

    [Heading("UI特效")]
    [Obsolete, Reference<EffectFactory>("Boss警告效果")] public FactoryOrder bossWarningId = new();

    [Reference<EffectFactory>("能量单格充能完成")] public FactoryOrder energyFullUnitEffectId = new();
    [Reference<EffectFactory>("能量单格充能完成2|闪电效果")] public FactoryOrder energyFullUnitEffect2Id = new();
    [Reference<EffectFactory>("能量条持续效果")] public FactoryOrder energyFullBarEffectLoopId = new();
    [Reference<EffectFactory>("能量条上出现效果")] public FactoryOrder energyFullEffectShowId = new();
    [Reference<EffectFactory>("能量条上持续效果")] public FactoryOrder energyFullEffectLoopId = new();

    [Heading("卡牌费用字体")]
    [Reference<BattleInfoFactory>("费用常规字体")] public FactoryOrder cardCostNormalID = new();

    [Reference<BattleInfoFactory>("费用减少字体")] public FactoryOrder cardCostBuffID = new();
    [Reference<BattleInfoFactory>("费用增加字体")] public FactoryOrder cardCostDebuffID = new();

    [Heading("卡牌类型标识")]
    [Picture("卡牌标记红", "172|7")] public string cardTypeRedPath = "";

    [Picture("卡牌标记黄", "172|7")] public string cardTypeYellowPath = "";
    [Picture("卡牌标记绿", "172|7")] public string cardTypeGreenPath = "";
    [Picture("卡牌标记蓝", "172|7")] public string cardTypeBluePath = "";
    [Picture("卡牌标记紫", "172|7")] public string cardTypePurplePath = "";
    [Picture("卡牌标记黑", "172|7")] public string cardTypeBlackPath = "";
    [Picture("卡背素材红", "220|320")] public string cardBackRedPath = "";
    [Picture("卡背素材黄", "220|320")] public string cardBackYellowPath = "";
    [Picture("卡背素材绿", "220|320")] public string cardBackGreenPath = "";
    [Picture("卡背素材蓝", "220|320")] public string cardBackBluePath = "";
    [Picture("卡背素材紫", "220|320")] public string cardBackPurplePath = "";
    [Picture("卡背素材黑", "220|320")] public string cardBackBlackPath = "";
    [Picture("队伍卡卡面立绘", "220|320")] public string teamCardPath = "";

    [Heading("卡牌")]
    [Property("队长技基础CD")] public int leaderCardBaseCDFrame;

    [Heading("")]
    [Heading("其他")]
    [Property("打字机速度")] public double perCharSpeed = 0.03;

    [Obsolete, Path("上升箭头")] public string upArrow = "";
    [Obsolete, Path("伤害下降箭头")] public string damageDownArrow = "";
    [Obsolete, Path("治疗下降箭头")] public string healDownArrow = "";
    [Obsolete, Path("伤害上升背景")] public string damageUpBg = "";
    [Obsolete, Path("伤害下降背景")] public string damageDownBg = "";
    [Obsolete, Path("治疗上升背景")] public string healUpBg = "";
    [Obsolete, Path("治疗下降背景")] public string healDownBg = "";
    [Obsolete, Path("特殊图标01|角色甲")] public string specialIcon01 = "";
    [Obsolete, Path("特殊图标02|角色乙绿")] public string specialIcon02 = "";
    [Obsolete, Path("特殊图标03|角色乙黄")] public string specialIcon03 = "";

    [WithoutField("特殊图标04|角色丙红", "specialIcon04", Enum_System.PropertyType.Path)]
    [Property("自适应等级-潜能列表")] public List<adaptVelocrestFVO> adaptVelocrestList = [];

    [Property("卡牌选中音效")] public List<BattleUISoundFVO> cardChoosenSoundList = [];
    [Property("卡牌出手音效")] public List<BattleUISoundFVO> cardUseStartSoundList = [];
    [Property("卡牌进墓地音效")] public List<BattleUISoundFVO> cardUseEndSoundList = [];
    [Property("卡牌出牌库音效")] public List<BattleUISoundFVO> cardGetStartSoundList = [];
    [Property("卡牌入手音效")] public List<BattleUISoundFVO> cardGetEndSoundList = [];
    [Property("弃牌点击音效")] public List<BattleUISoundFVO> cardDropButtonSoundList = [];
    [Property("牌库刷新音效")] public List<BattleUISoundFVO> cardRefreshSoundList = [];

    [Heading("战斗计数器")]
    [Property("Buff计数器持续帧数|超时没有改变计数，计数淡出")] public int buffCountDuration = 180;

    [Property("Buff计数器Y轴间隔|显示层，多个计数器同时出现，两个计数器之间的间隔")] public int buffCountYInterval = 60;
    [Property("监控Buff列表")] public List<BattleConfigBuffCountFVO> buffCountList = [];
    [Property("Buff计数器持续帧数|超时没有改变计数，计数淡出")] public int damageCountDurarion = 180;

    [Heading("CutIn")]
    [Reference<EffectFactory>("CutIn特效")] public FactoryOrder cutInEffectId = new();

    [Property("CutIn间距|多个CutIn特效之间的Y轴间隔")] public int cutInInterval = 210;

    [Heading("组合天气图标路径")]
    [Property("组合天气图标路径")] public string combinedWeatherIconPath = "";
}

/// <summary>The style of large battle numbers from the given share of health upwards.</summary>
public class BattleConfigBattleInfoBAFVO
{
    [Property("最低百分比")] public long rangeSN = 10000;
    [Reference<BattleInfoFactory>("战斗数字")] public FactoryOrder battleInfoId = new();
}

/// <summary>A buff that a counter watches.</summary>
public class BattleConfigBuffCountFVO
{
    [Reference<BuffFactory>("监控的Buff")] public FactoryOrder buffId = new();
    [Reference<TagFactory>("对应的Tag")] public FactoryOrder tagId = new();
}

/// <summary>A sound and its delay.</summary>
public class BattleUISoundFVO
{
    [Property("延迟帧数")] public int delayFrame;
    [Reference<SoundFactory>("音效")] public FactoryOrder soundId = new();
}

/// <summary>The potential of adaptive foes from a level on.</summary>
public class adaptVelocrestFVO
{
    [Property("等级")] public int level;
    [Property("潜能")] public int velocrest;
}
