/// <summary>The record of where creatures come and what they are worth.</summary>
public class BuffCallSummonBaseCA : BuffBaseCA
{
    public FactoryOrder buffId = new();
    public bool isFixedPosition;
    public long offsetX_SN;
    public long randomOffsetX_SN;
    public long offsetZ_SN;
    public long randomOffsetZ_SN;
    public List<BuffCallSummonBaseFVO> propertyList = [];
}
