/// <summary>Gives a card tags, or takes them, as long as it lasts.</summary>
public class CardBuffSetTag(CardBuffSetTagCA ca) : BuffSustain(ca)
{
    public new CardBuffSetTagCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        (target as CardProperty)?.card?.SetTagList(ca.tagList, ca.isAdd);
        return 0;
    }

    public override void OnEnd()
    {
        if (IsStart && !IsEnd)
            (target as CardProperty)?.card?.SetTagList(ca.tagList, !ca.isAdd);
        base.OnEnd();
    }
}
