/// <summary>Follows the energy.</summary>
public class LeaderCardConditionAdjustCost : LeaderCardConditionBase
{
    public LeaderCardConditionAdjustCost(LeaderCardConditionAdjustCostCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener<long>(Enum_Event.AdjustBattleCost, Follow);

    public override void RemoveListener() => _eventManager.RemoveListener<long>(Enum_Event.AdjustBattleCost, Follow);

    private void Follow(long cost_SN)
    {
        BuffBanProgressing(true);
        SetProgress(SafeMath.SafeNumberToInt(cost_SN));
    }
}
