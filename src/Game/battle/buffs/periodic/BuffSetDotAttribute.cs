/// <summary>Raises a number of the periodic buffs that its holder gives.</summary>
public class BuffSetDotAttribute(BuffSetDotAttributeCA ca) : BuffSustain(ca, "DotSourceUp")
{
    public new BuffSetDotAttributeCA ca = ca;
}
