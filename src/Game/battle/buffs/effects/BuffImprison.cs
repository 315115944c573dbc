/// <summary>Makes its holder's cards dearer.</summary>
public class BuffImprison : BuffSustain
{
    public BuffImprison(BuffSustainCA ca) : base(ca) { }

    public long costSN => 0;

    public bool Compare(Card card) => false;
}
