/// <summary>Waits until so many cards with certain tags were played in a row.</summary>
public class BuffTriggerUseSameCardByTag(BuffTriggerUseSameCardByTagCA ca) : BuffTriggerUseSameCard(ca)
{
    public new BuffTriggerUseSameCardByTagCA ca = ca;

    public override void ListenerCallBack(CardProperty cardProperty) =>
        Count(cardProperty, CompareTool.CardTagCompare(cardProperty.card!, ca.tagList, ca.tagType, false));
}
