/// <summary>Hears when a deck is complete, and when a card is made.</summary>
public class BuffCombineCardBase(BuffCombineCardBaseCA ca) : BuffSustain(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        eventManager.AddListener(Enum_Event.CombineCard_InitCardsOver, OnInitCardsOver);
        eventManager.AddListener<CardProperty>(Enum_Event.CombineCard_CopyCard, OnCopyCard);
        return 0;
    }

    public override void OnEnd()
    {
        // At the end of a battle the listeners are gone before the buffs.
        if (IsStart && !IsEnd && eventManager.HasListeners(Enum_Event.CombineCard_CopyCard))
        {
            eventManager.RemoveListener(Enum_Event.CombineCard_InitCardsOver, OnInitCardsOver);
            eventManager.RemoveListener<CardProperty>(Enum_Event.CombineCard_CopyCard, OnCopyCard);
        }
        base.OnEnd();
    }

    public virtual void OnInitCardsOver() { }

    public virtual void OnCopyCard(CardProperty cardProperty) { }
}

/// <summary>The record of cards that go together.</summary>
public class BuffCombineCardBaseCA : BuffSustainCA;
