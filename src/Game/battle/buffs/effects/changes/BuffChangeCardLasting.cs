/// <summary>Lets its holder play another card in place of one.</summary>
public class BuffChangeCardLasting(BuffChangeCardLastingCA ca) : BuffSustain(ca, "ExchangeCard")
{
    public new BuffChangeCardLastingCA ca = ca;
}
