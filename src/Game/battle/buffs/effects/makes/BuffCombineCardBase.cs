/// <summary>Listens for complete decks and for new cards.</summary>
public class BuffCombineCardBase(BuffCombineCardBaseCA ca) : BuffSustain(ca)
{
    protected override Enum_Event? TriggerEvent => Enum_Event.CombineCard_CopyCard;

    public override void AddListener()
    {
        eventManager.AddListener(Enum_Event.CombineCard_InitCardsOver, OnInitCardsOver);
        eventManager.AddListener<CardProperty>(Enum_Event.CombineCard_CopyCard, OnCopyCard);
    }

    public virtual void OnInitCardsOver() { }

    public virtual void OnCopyCard(CardProperty cardProperty) { }
}

/// <summary>The record of cards that affect each other.</summary>
public class BuffCombineCardBaseCA : BuffSustainCA;
