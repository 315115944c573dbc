/// <summary>Counts the energy that played cards cost.</summary>
public class LeaderCardConditionAddCost : LeaderCardConditionBase
{
    public LeaderCardConditionAddCost(LeaderCardConditionAddCostCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener<int>(Enum_Event.LeaderConditionAddCost, Count);

    private void Count(int cost) => AddProgress(cost);
}

/// <summary>The record of a condition that counts the energy that played cards cost.</summary>
public class LeaderCardConditionAddCostCA : LeaderCardConditionBaseCA;

/// <summary>Met while the side has enough energy.</summary>
public class LeaderCardConditionAdjustCost : LeaderCardConditionBase
{
    public LeaderCardConditionAdjustCost(LeaderCardConditionAdjustCostCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener<long>(Enum_Event.AdjustBattleCost, Follow);

    private void Follow(long cost_SN)
    {
        BuffBanProgressing(true);
        SetProgress(SafeMath.SafeNumberToInt(cost_SN));
    }
}

/// <summary>The record of a condition on the side's energy.</summary>
public class LeaderCardConditionAdjustCostCA : LeaderCardConditionBaseCA;
