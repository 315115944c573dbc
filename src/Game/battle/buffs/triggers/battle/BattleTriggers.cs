/// <summary>Waits for the start of each fight.</summary>
public class BuffTriggerBattleStart(BuffTriggerBattleStartCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_BattleStart);

/// <summary>The record of a buff that waits for the start of each fight.</summary>
public class BuffTriggerBattleStartCA : BuffTriggerBaseCA;

/// <summary>Waits until the energy of any side passes a number.</summary>
public class BuffTriggerChangeCost(BuffTriggerChangeCostCA ca) : BuffTriggerBase(ca, Enum_Event.AdjustBattleCost)
{
    public new BuffTriggerChangeCostCA ca => (BuffTriggerChangeCostCA)base.ca;

    public override void AddListener() => eventManager.AddListener<long>(_triggerEvent, AdjustCost);

    public override void RemoveListener() => eventManager.RemoveListener<long>(_triggerEvent, AdjustCost);

    private void AdjustCost(long cost_SN)
    {
        if (Comparison.HoldsOrGreater(ca.judgeType, cost_SN, ca.cost_SN))
            AddBuff();
    }
}

/// <summary>The record of a buff that waits for energy.</summary>
public class BuffTriggerChangeCostCA : BuffTriggerBaseCA
{
    [Choice<Enum_Buff.JudgeType>("判断类型")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("比较费用")] public long cost_SN;
}

/// <summary>Waits until a unit enters or leaves the field.</summary>
public class BuffTriggerChangeUnitCount(BuffTriggerChangeUnitCountCA ca) : BuffTriggerBase(ca, Enum_Event.OnChangeUnitCount);

/// <summary>The record of a buff that waits until a unit enters or leaves the field.</summary>
public class BuffTriggerChangeUnitCountCA : BuffTriggerBaseCA;

/// <summary>Waits until the player's side gets its energy faster, or slower.</summary>
public class BuffTriggerCostRestoreChange(BuffTriggerCostRestoreChangeCA ca) : BuffTriggerBase(ca, Enum_Event.OnCostRestoreChange)
{
    public new BuffTriggerCostRestoreChangeCA ca => (BuffTriggerCostRestoreChangeCA)base.ca;

    public override void AddListener() => eventManager.AddListener(_triggerEvent, Check);

    public override void RemoveListener() => eventManager.RemoveListener(_triggerEvent, Check);

    private void Check()
    {
        if (Comparison.HoldsForCostRestore(ca.condition, ca.fixNum, ca.compareWithTeamData))
            AddBuff();
    }
}

/// <summary>The record of a buff that waits for faster or slower energy.</summary>
public class BuffTriggerCostRestoreChangeCA : BuffTriggerBaseCA
{
    [Choice<Enum_Buff.JudgeType>("判断类型|大于小于等于")] public string condition = nameof(Enum_Buff.JudgeType.Greater);
    [Property("指定回费速率")] public long fixNum;

    /// <summary>Compares with the rates of the crew together, not with the number.</summary>
    [Property("是否与小队初始值比较")] public bool compareWithTeamData;
}

/// <summary>Waits until the discard button is ready again.</summary>
public class BuffTriggerDiscardCardActive(BuffTriggerBaseCA ca) : BuffTriggerBase(ca, Enum_Event.OnDiscardCardActive);

/// <summary>Waits for the end of each fight.</summary>
public class BuffTriggerFightEnd(BuffTriggerFightEndCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_BattleEnd);

/// <summary>The record of a buff that waits for the end of each fight.</summary>
public class BuffTriggerFightEndCA : BuffTriggerBaseCA;

/// <summary>Waits for the second fight.</summary>
public class BuffTriggerFirstAdjust(BuffTriggerFirstAdjustCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_FirstAdjust);

/// <summary>The record of a buff that waits for the second fight.</summary>
public class BuffTriggerFirstAdjustCA : BuffTriggerBaseCA;

/// <summary>Waits for the first fight.</summary>
public class BuffTriggerFirstBattleStart(BuffTriggerFirstBattleStartCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_FirstBattleStart);

/// <summary>The record of a buff that waits for the first fight.</summary>
public class BuffTriggerFirstBattleStartCA : BuffTriggerBaseCA;

/// <summary>Waits until the discard button is pressed.</summary>
public class BuffTriggerPressDiscardBtn(BuffTriggerPressDiscardBtnCA ca) : BuffTriggerBase(ca, Enum_Event.PressDiscardCardBtn);

/// <summary>The record of a buff that waits until the discard button is pressed.</summary>
public class BuffTriggerPressDiscardBtnCA : BuffTriggerBaseCA;

/// <summary>Waits until a deck is shuffled.</summary>
public class BuffTriggrtCardShuffle(BuffTriggrtCardShuffleCA ca) : BuffTriggerBase(ca, Enum_Event.CardShuffle);

/// <summary>The record of a buff that waits until a deck is shuffled.</summary>
public class BuffTriggrtCardShuffleCA : BuffTriggerBaseCA;
