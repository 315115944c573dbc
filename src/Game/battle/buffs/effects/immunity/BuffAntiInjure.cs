/// <summary>Sends something back to whoever hits its holder.</summary>
public class BuffAntiInjure(BuffAntiInjureCA ca) : BuffSustain(ca, "AntiInjure")
{
    public new BuffAntiInjureCA ca = ca;

    /// <summary>Answers a hit; the answer knows how hard it was.</summary>
    public void Reflect(Unit attacker, long amountSN)
    {
        if (ca.buff.id < 1)
            return;
        snapshot!.SetAttributeBase(amountSN, ca.customTag, "Number", true);
        AddNext(ca.buff.id, attacker);
    }
}
