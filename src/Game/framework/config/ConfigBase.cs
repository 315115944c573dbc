/// <summary>The base of the products that hold a global config record.</summary>
public class ConfigBase(ConfigCA ca) : Product(ca)
{
    public new ConfigCA ca => (ConfigCA)base.ca;
}
