/// <summary>Whoever has given the buff takes a share of its holder's hits.</summary>
public class BuffTakeDamage(BuffTakeDamageCA ca) : BuffSustain(ca, "TakeDamage")
{
    public new BuffTakeDamageCA ca = ca;
}
