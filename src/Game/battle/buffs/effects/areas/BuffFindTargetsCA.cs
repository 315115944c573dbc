/// <summary>The record of other targets.</summary>
public class BuffFindTargetsCA : BuffBaseCA
{
    public string targetType = "";
    public List<UnitTagFVO> targetTagList = [];
    public long halfHeight_SN = TargetFilter.AroundHalfHeightSN;
    public long halfWidth_SN;
    public string attributeType = "";
    public string condition = "";
    public string numberType = "";
    public long number_SN;
    public int targetCount;
    public FactoryOrder filterBuffTypeFO = new();
    public FactoryOrder filterBuffFO = new();
    public string filterBuffJudgeType = "";
    public int filterBuffLevel;
    public string filterStance = "";
    public string filterPosition = "";
    public bool isAimSelf;
    public bool isRandom;
}
