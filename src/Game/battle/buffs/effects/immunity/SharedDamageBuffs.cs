/// <summary>Sends something back to whoever hits its holder.</summary>
public class BuffAntiInjure(BuffAntiInjureCA ca) : BuffSustain(ca, "AntiInjure")
{
    public new BuffAntiInjureCA ca => (BuffAntiInjureCA)base.ca;

    /// <summary>Answers a hit; the answer knows how hard it was.</summary>
    public void Reflect(Unit attacker, long amountSN)
    {
        if (ca.buff.id < 1)
            return;
        snapshot!.SetAttributeBase(amountSN, ca.customTag, "Number", true);
        AddNext(ca.buff.id, attacker);
    }
}

/// <summary>The record of an answer to whoever hits.</summary>
public class BuffAntiInjureCA : BuffSustainCA
{
    [Reference<BuffFactory>("反伤buff", "伤害")] public FactoryOrder buff = new();

    /// <summary>The name under which the answer finds the damage.</summary>
    [Property("反伤标签")] public string customTag = "";
}

/// <summary>Hits are split among all of a side who hold this.</summary>
public class BuffInjureToShare(BuffInjureToShareCA ca) : BuffSustain(ca, "InjureToShare");

/// <summary>The record of shared hits.</summary>
public class BuffInjureToShareCA : BuffSustainCA;
