/// <summary>Looks for cards with certain tags.</summary>
public class BuffDrawCardByTags(BuffDrawCardByTagsCA ca) : BuffDrawCardBase(ca)
{
    public new BuffDrawCardByTagsCA ca = ca;

    protected override bool Compare(LinkNode<CardProperty> node) =>
        (!ca.isSelf || node.item!.card?.owner == owner) && base.Compare(node) && CardPick.HasTags(node.item!, ca.tagList, ca.tagType);
}
