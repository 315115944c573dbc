/// <summary>Gives a buff to units that hit its holder.</summary>
public class BuffAntiInjure(BuffAntiInjureCA ca) : BuffSustain(ca, "AntiInjure")
{
    public new BuffAntiInjureCA ca => (BuffAntiInjureCA)base.ca;

    /// <summary>Gives the attacker a buff, and passes it the damage of the hit.</summary>
    public void Reflect(Unit attacker, long amountSN)
    {
        if (ca.buff.id < 1)
            return;
        snapshot!.SetAttributeBase(amountSN, ca.customTag, "Number", true);
        AddNext(ca.buff.id, attacker);
    }
}

/// <summary>The record of a buff for attackers.</summary>
public class BuffAntiInjureCA : BuffSustainCA
{
    [Reference<BuffFactory>("反伤buff", "伤害")] public FactoryOrder buff = new();

    /// <summary>The name under which that buff reads the damage.</summary>
    [Property("反伤标签")] public string customTag = "";
}

/// <summary>Splits damage among all units of a side that hold this buff.</summary>
public class BuffInjureToShare(BuffInjureToShareCA ca) : BuffSustain(ca, "InjureToShare");

/// <summary>The record of shared damage.</summary>
public class BuffInjureToShareCA : BuffSustainCA;
