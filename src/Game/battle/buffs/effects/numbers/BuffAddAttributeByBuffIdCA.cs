/// <summary>The record of numbers that come with another buff.</summary>
public class BuffAddAttributeByBuffIdCA : BuffSustainCA
{
    public FactoryOrder buff = new();
    public List<BuffAddAttributeByBuffIdFVO> attributeList = [];
}
