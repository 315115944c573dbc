/// <summary>The base of the products that hold a global config record.</summary>
public class ConfigBase(ConfigCA ca) : Product(ca)
{
    public new ConfigCA ca => (ConfigCA)base.ca;
}

/// <summary>The base of the products of one kind of config record.</summary>
public abstract class ConfigBase<TCA>(TCA ca) : ConfigBase(ca) where TCA : ConfigCA
{
    public new TCA ca => (TCA)base.ca;
}
