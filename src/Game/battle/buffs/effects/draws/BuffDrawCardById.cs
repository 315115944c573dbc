/// <summary>Looks for the cards of one skill.</summary>
public class BuffDrawCardById(BuffDrawCardByIdCA ca) : BuffDrawCardBase(ca)
{
    public new BuffDrawCardByIdCA ca = ca;

    protected override bool Compare(LinkNode<CardProperty> node) => base.Compare(node) && node.item!.card?.skillCA?.id == ca.skillId.id;
}
