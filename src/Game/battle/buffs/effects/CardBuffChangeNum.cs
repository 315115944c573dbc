/// <summary>Gives its holder more or fewer cards of a skill.</summary>
public class CardBuffChangeNum(BuffSustainCA ca) : BuffSustain(ca)
{
    public int skill1NumOffset;
    public int skill2NumOffset;
    public int skill3NumOffset;
}
