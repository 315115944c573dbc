/// <summary>Counts how often a deck is shuffled.</summary>
public class LeaderCardConditionShuffle : LeaderCardConditionBase
{
    public LeaderCardConditionShuffle(LeaderCardConditionShuffleCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener(Enum_Event.CardShuffle, Count);

    public override void RemoveListener() => _eventManager.RemoveListener(Enum_Event.CardShuffle, Count);

    private void Count() => AddProgress(1);
}
