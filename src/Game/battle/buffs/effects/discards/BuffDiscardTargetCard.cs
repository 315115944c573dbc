/// <summary>Discards the card that the action targets.</summary>
public class BuffDiscardTargetCard(BuffDiscardTargetCardCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (snapshot!.targetCard is { cardProperty.state: Enum_Cards.CardViewState.InHand } card)
            card.Discard(true, isSkill, false, null);
        return 0;
    }
}

/// <summary>The record of a discard of the targeted card.</summary>
public class BuffDiscardTargetCardCA : BuffBaseCA;
