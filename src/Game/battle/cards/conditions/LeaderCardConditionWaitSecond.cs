/// <summary>Counts seconds.</summary>
public class LeaderCardConditionWaitSecond : LeaderCardConditionBase
{
    public LeaderCardConditionWaitSecond(LeaderCardConditionWaitSecondCA ca) : base(ca) { }

    protected override bool IsTimed => true;
}
