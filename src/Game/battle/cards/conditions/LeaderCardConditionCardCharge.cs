/// <summary>Counts the steps by which the leader's card is charged.</summary>
public class LeaderCardConditionCardCharge : LeaderCardConditionBase
{
    public LeaderCardConditionCardCharge(LeaderCardConditionBaseCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener<CardProperty, int>(Enum_Event.CardCharge, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<CardProperty, int>(Enum_Event.CardCharge, Count);

    private void Count(CardProperty card, int steps)
    {
        if (card.isLeaderCard)
            AddProgress(steps);
    }
}
