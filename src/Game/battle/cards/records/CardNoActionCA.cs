/// <summary>The record of a card whose owner needn't do anything: its buff comes at once.</summary>
public class CardNoActionCA : CardCA
{
    public long distance_SN;
    public long radius_SN;
    public bool isUseTargetFilter;
    public string targetType = "";
    public List<UnitTagFVO> targetTagList = [];
    public string tagType = "";
    public long halfHeight_SN = 100000;
    public long halfWidth_SN;
    public string attributeType = "";
    public string condition = "";
    public string numberType = "";
    public long number_SN;
    public FactoryOrder buffFO = new();
    public string buffJudgeType = "";
    public int buffLevel;
    public FactoryOrder buffTypeFO = new();
    public string filterStance = "";
    public string filterPosition = "";
    public bool isAimSelf;
    public int targetCount;
}
