/// <summary>Removes a card from the battle as soon as it enters the hand.</summary>
public class BuffDestroyCardInHand(BuffDestroyCardInHandCA ca) : BuffSustain(ca, "DestroyCardInHand")
{
    public new BuffDestroyCardInHandCA ca => (BuffDestroyCardInHandCA)base.ca;
}

/// <summary>The record of a buff that removes a card in the hand.</summary>
public class BuffDestroyCardInHandCA : BuffSustainCA
{
    [Property("死亡不销毁")] public bool isDeadDontDestroy;
}
