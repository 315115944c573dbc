/// <summary>Counts the cards that are played, except the leader's own.</summary>
public class LeaderCardConditionUseCard : LeaderCardConditionBase
{
    public new LeaderCardConditionUseCardCA ca = null!;

    public LeaderCardConditionUseCard(LeaderCardConditionUseCardCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (LeaderCardConditionUseCardCA)base.ca;
    }

    public override void AddListener() => _eventManager.AddListener<CardProperty>(Enum_Event.AfterUseCard, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<CardProperty>(Enum_Event.AfterUseCard, Count);

    private void Count(CardProperty card)
    {
        if (card.isLeaderCard)
            return;
        if ((ca.cardId.id < 1 || ca.cardId.id == card.card?.ca.id) && IsCostFitting(card.GetCostSN(true)))
            AddProgress(1);
        else if (ca.isContinuous)
            SetProgress(0);
    }

    private bool IsCostFitting(long costSN) => ca.condition switch
    {
        "Equal" => costSN == ca.cost_SN,
        "Greater" => costSN > ca.cost_SN,
        "Less" => costSN < ca.cost_SN,
        _ => false,
    };
}
