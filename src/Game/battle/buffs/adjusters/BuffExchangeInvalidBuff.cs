/// <summary>Lets its holder's next actions bring another buff in place of one.</summary>
public class BuffExchangeInvalidBuff(BuffExchangeInvalidBuffCA ca) : BuffSustain(ca, "ExchangeInvalidBuff")
{
    public new BuffExchangeInvalidBuffCA ca = ca;
}
