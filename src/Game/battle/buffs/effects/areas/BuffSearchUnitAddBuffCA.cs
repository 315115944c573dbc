/// <summary>The record of a buff for all around.</summary>
public class BuffSearchUnitAddBuffCA : BuffBaseCA
{
    /// <summary>Finds also those who can't be hit.</summary>
    public bool isForceSearch;

    public string targetType = "";
    public List<UnitTagFVO> targetTagList = [];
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
    public FactoryOrder buffId = new();
    public bool isRandom;

    /// <summary>The buff is worth what each unit's own skills say.</summary>
    public bool useTargetProperty;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
