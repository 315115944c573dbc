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
        // A battle that nobody sees has no pictures.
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
    public int maxRandomWaveCount;
    public int enemyLvMax;
    public FactoryOrder battleTagCA = new();
    public int battleTagCD;
    public int battleTagClearCD;
    public FactoryOrder growthAttributeMultiId = new();
    public int victoryDelay;
    public double knockUpTurnRound;
    public long frictionSN;
    public long gravitySN;
    public int hangTime;
    public int targetInvisibleDelayFrame;
    public FactoryOrder sysUnit = new();
    public FactoryOrder blockEffectId = new();
    public FactoryOrder roleShakeEffectId = new();
    public FactoryOrder battleInfoAllyNAId = new();
    public FactoryOrder battleInfoAllySAId = new();
    public FactoryOrder battleInfoAllyRAId = new();
    public FactoryOrder battleInfoAllyHAId = new();
    public FactoryOrder battleInfoAllyImmuneId = new();
    public FactoryOrder battleInfoAllyAbsorbId = new();
    public List<BattleConfigBattleInfoBAFVO> battleInfoAllyBAList = [];
    public FactoryOrder battleInfoEnemyNAId = new();
    public FactoryOrder battleInfoEnemySAId = new();
    public FactoryOrder battleInfoEnemyRAId = new();
    public FactoryOrder battleInfoEnemyHAId = new();
    public FactoryOrder battleInfoEnemyImmuneId = new();
    public FactoryOrder battleInfoEnemyAbsorbId = new();
    public List<BattleConfigBattleInfoBAFVO> battleInfoEnemyBAList = [];
    public string hpBarPrefab = "";
    public FactoryOrder discardAllEffectId = new();
    public FactoryOrder cardActiveEffectId = new();
    public FactoryOrder attackSignDiagonalId = new();
    public FactoryOrder attackSignDirectionId = new();
    public FactoryOrder selectRoleAllyId = new();
    public FactoryOrder cardChosenEffectId = new();
    public FactoryOrder cardChargeEffectId = new();
    public FactoryOrder cardChangeEffectId = new();
    public FactoryOrder cardDestroyEffectId = new();
    public FactoryOrder cardBuffSustainEffectId = new();
    public FactoryOrder cardOwnerDeadAppearEffectId = new();
    public FactoryOrder cardOwnerDeadEffectId = new();
    public FactoryOrder cardOwnerDeadDisappearEffectId = new();
    public FactoryOrder cardUseEffectId = new();
    public FactoryOrder cardDragEffectId = new();
    public FactoryOrder cardAddCostEffectId = new();
    public FactoryOrder cardSubCostEffectId = new();
    public FactoryOrder arrowUnitEffectId = new();
    public FactoryOrder effectArrowTopId = new();
    public int handCardStartNum;
    public int handCardNumMax;
    public int handCardNumMaxFinal;
    public int drawCardNumAfterBattle;
    public int discardBtnDrawCardNum;
    public int discardBtnCooldownFrame;
    public int autoDrawCardInterval;
    public int startCost;
    public long maxCost;
    public long costRestorePerFrame_SN;
    public double leaderCardOffsetYMax;
    public FactoryOrder leaderCardReadyEffectId = new();
    public FactoryOrder leaderCardEnableEffectId = new();
    public FactoryOrder leaderCardDisappearEffectId = new();
    public FactoryOrder discardBtnAppearEffectId = new();
    public FactoryOrder discardBtnEnableEffectId = new();
    public FactoryOrder discardBtnDisappearEffectId = new();
    public FactoryOrder tagUseOnceId = new();
    public FactoryOrder playerBuffRedID = new();
    public FactoryOrder playerBuffBlueID = new();
    public FactoryOrder playerBuffYellowID = new();
    public FactoryOrder playerBuffGreenID = new();
    public FactoryOrder playerBuffPurpleID = new();
    public FactoryOrder playerBuffEffectRedID = new();
    public FactoryOrder playerBuffEffectBlueID = new();
    public FactoryOrder playerBuffEffectYellowID = new();
    public FactoryOrder playerBuffEffectGreenID = new();
    public FactoryOrder playerBuffEffectPurpleID = new();
    public FactoryOrder bossWarningId = new();
    public FactoryOrder energyFullUnitEffectId = new();
    public FactoryOrder energyFullUnitEffect2Id = new();
    public FactoryOrder energyFullBarEffectLoopId = new();
    public FactoryOrder energyFullEffectShowId = new();
    public FactoryOrder energyFullEffectLoopId = new();
    public FactoryOrder cardCostNormalID = new();
    public FactoryOrder cardCostBuffID = new();
    public FactoryOrder cardCostDebuffID = new();
    public string cardTypeRedPath = "";
    public string cardTypeYellowPath = "";
    public string cardTypeGreenPath = "";
    public string cardTypeBluePath = "";
    public string cardTypePurplePath = "";
    public string cardTypeBlackPath = "";
    public string cardBackRedPath = "";
    public string cardBackYellowPath = "";
    public string cardBackGreenPath = "";
    public string cardBackBluePath = "";
    public string cardBackPurplePath = "";
    public string cardBackBlackPath = "";
    public string teamCardPath = "";
    public int leaderCardBaseCDFrame;
    public double perCharSpeed;
    public string upArrow = "";
    public string damageDownArrow = "";
    public string healDownArrow = "";
    public string damageUpBg = "";
    public string damageDownBg = "";
    public string healUpBg = "";
    public string healDownBg = "";
    public string specialIcon01 = "";
    public string specialIcon02 = "";
    public string specialIcon03 = "";
    public List<adaptVelocrestFVO> adaptVelocrestList = [];
    public List<BattleUISoundFVO> cardChoosenSoundList = [];
    public List<BattleUISoundFVO> cardUseStartSoundList = [];
    public List<BattleUISoundFVO> cardUseEndSoundList = [];
    public List<BattleUISoundFVO> cardGetStartSoundList = [];
    public List<BattleUISoundFVO> cardGetEndSoundList = [];
    public List<BattleUISoundFVO> cardDropButtonSoundList = [];
    public List<BattleUISoundFVO> cardRefreshSoundList = [];
    public int buffCountDuration;
    public int buffCountYInterval;
    public List<BattleConfigBuffCountFVO> buffCountList = [];
    public int damageCountDurarion;
    public FactoryOrder cutInEffectId = new();
    public int cutInInterval;
    public string combinedWeatherIconPath = "";
}

/// <summary>The look of big numbers from a share of health on.</summary>
public class BattleConfigBattleInfoBAFVO
{
    public long rangeSN;
    public FactoryOrder battleInfoId = new();
}

/// <summary>A buff that a counter watches.</summary>
public class BattleConfigBuffCountFVO
{
    public FactoryOrder buffId = new();
    public FactoryOrder tagId = new();
}

/// <summary>A sound and how long it waits.</summary>
public class BattleUISoundFVO
{
    public int delayFrame;
    public FactoryOrder soundId = new();
}

/// <summary>The potential of adaptive foes from a level on.</summary>
public class adaptVelocrestFVO
{
    public int level;
    public int velocrest;
}
