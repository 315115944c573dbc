/// <summary>A factory property whose texts are replaced.</summary>
public class FactoryConfigFVO
{
    public string factoryName = "";
    public string propertyName = "";
}
