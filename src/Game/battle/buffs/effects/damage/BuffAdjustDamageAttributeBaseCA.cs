/// <summary>The record of other numbers for hits.</summary>
public class BuffAdjustDamageAttributeBaseCA : BuffSustainCA
{
    public List<BuffAdjustDamageAttributeBaseFVO> attributeList = [];

    /// <summary>For hits that the holder deals; otherwise for those that the holder takes.</summary>
    public bool isAimSelfMakeDammage;
}
