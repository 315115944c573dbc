/// <summary>Triggers at the start of each fight.</summary>
public class BuffTriggerBattleStart(BuffTriggerBattleStartCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_BattleStart);

/// <summary>The record of a trigger at the start of each fight.</summary>
public class BuffTriggerBattleStartCA : BuffTriggerBaseCA;

/// <summary>Triggers when the energy of any side changes and meets a condition.</summary>
public class BuffTriggerChangeCost(BuffTriggerChangeCostCA ca) : BuffTriggerBase(ca, Enum_Event.AdjustBattleCost)
{
    public new BuffTriggerChangeCostCA ca => (BuffTriggerChangeCostCA)base.ca;

    public override void AddListener() => eventManager.AddListener<long>(_triggerEvent, AdjustCost);

    private void AdjustCost(long cost_SN)
    {
        if (Comparison.HoldsOrGreater(ca.judgeType, cost_SN, ca.cost_SN))
            AddBuff();
    }
}

/// <summary>The record of a trigger by energy.</summary>
public class BuffTriggerChangeCostCA : BuffTriggerBaseCA
{
    [Choice<Enum_Buff.JudgeType>("判断类型")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("比较费用")] public long cost_SN;
}

/// <summary>Triggers when a unit enters or leaves the field.</summary>
public class BuffTriggerChangeUnitCount(BuffTriggerChangeUnitCountCA ca) : BuffTriggerBase(ca, Enum_Event.OnChangeUnitCount);

/// <summary>The record of a buff that triggers when a unit enters or leaves the field.</summary>
public class BuffTriggerChangeUnitCountCA : BuffTriggerBaseCA;

/// <summary>Triggers when the energy regeneration of the player's side changes and meets a condition.</summary>
public class BuffTriggerCostRestoreChange(BuffTriggerCostRestoreChangeCA ca) : BuffTriggerBase(ca, Enum_Event.OnCostRestoreChange)
{
    public new BuffTriggerCostRestoreChangeCA ca => (BuffTriggerCostRestoreChangeCA)base.ca;

    public override void AddListener() => eventManager.AddListener(_triggerEvent, Check);

    private void Check()
    {
        if (Comparison.HoldsForCostRestore(ca.condition, ca.fixNum, ca.compareWithTeamData))
            AddBuff();
    }
}

/// <summary>The record of a trigger by energy regeneration.</summary>
public class BuffTriggerCostRestoreChangeCA : BuffTriggerBaseCA
{
    [Choice<Enum_Buff.JudgeType>("判断类型|大于小于等于")] public string condition = nameof(Enum_Buff.JudgeType.Greater);
    [Property("指定回费速率")] public long fixNum;

    /// <summary>Compares with the sum of the crew's rates, not with the number.</summary>
    [Property("是否与小队初始值比较")] public bool compareWithTeamData;
}

/// <summary>Triggers when the discard button is ready again.</summary>
public class BuffTriggerDiscardCardActive(BuffTriggerBaseCA ca) : BuffTriggerBase(ca, Enum_Event.OnDiscardCardActive);

/// <summary>Triggers at the end of each fight.</summary>
public class BuffTriggerFightEnd(BuffTriggerFightEndCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_BattleEnd);

/// <summary>The record of a trigger at the end of each fight.</summary>
public class BuffTriggerFightEndCA : BuffTriggerBaseCA;

/// <summary>Triggers at the second fight.</summary>
public class BuffTriggerFirstAdjust(BuffTriggerFirstAdjustCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_FirstAdjust);

/// <summary>The record of a trigger at the second fight.</summary>
public class BuffTriggerFirstAdjustCA : BuffTriggerBaseCA;

/// <summary>Triggers at the first fight.</summary>
public class BuffTriggerFirstBattleStart(BuffTriggerFirstBattleStartCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_FirstBattleStart);

/// <summary>The record of a trigger at the first fight.</summary>
public class BuffTriggerFirstBattleStartCA : BuffTriggerBaseCA;

/// <summary>Triggers when the discard button is pressed.</summary>
public class BuffTriggerPressDiscardBtn(BuffTriggerPressDiscardBtnCA ca) : BuffTriggerBase(ca, Enum_Event.PressDiscardCardBtn);

/// <summary>The record of a buff that triggers when the discard button is pressed.</summary>
public class BuffTriggerPressDiscardBtnCA : BuffTriggerBaseCA;

/// <summary>Triggers when a deck is shuffled.</summary>
public class BuffTriggrtCardShuffle(BuffTriggrtCardShuffleCA ca) : BuffTriggerBase(ca, Enum_Event.CardShuffle);

/// <summary>The record of a buff that triggers when a deck is shuffled.</summary>
public class BuffTriggrtCardShuffleCA : BuffTriggerBaseCA;
