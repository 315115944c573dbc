/// <summary>Makes its holder's cards dearer.</summary>
public class BuffImprison(BuffImprisonCA ca) : BuffSustain(ca, "Imprison")
{
    public new BuffImprisonCA ca = ca;

    public long costSN { get; private set; }

    public override void SetSnapshot(Snapshot? snapshot)
    {
        base.SetSnapshot(snapshot);
        costSN = ca.cost_SN;
    }

    public bool Compare(Card card) => CompareTool.CardTagCompare(card, ca.tagList, ca.tagType, false);
}
