/// <summary>Looks for its owner's own cards.</summary>
public class BuffDrawCardBelongToSelf(BuffDrawCardBaseCA ca) : BuffDrawCardBase(ca)
{
    protected override bool Compare(LinkNode<CardProperty> node) => base.Compare(node) && owner is not null && node.item!.card?.owner == owner;
}
