/// <summary>The record of an aura.</summary>
public class BuffHaloCA : BuffSustainCA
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
    public long radius_SN;

    /// <summary>Frames from one time to the next.</summary>
    public int intervalFrame;

    public FactoryOrder buffId = new();

    internal UnitSearch Search => new(
        targetType, targetTagList, attributeType, condition, numberType, number_SN, targetCount, filterBuffTypeFO.id, filterBuffFO.id, filterBuffJudgeType, filterBuffLevel,
        filterStance, filterPosition, isAimSelf);

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
