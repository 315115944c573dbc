/// <summary>The record of an action: its states, and whom it is for.</summary>
public class UnitActionCA : CABase
{
    public bool isCharge;
    public bool isSkill;
    public string actionLevel = "";
    public int actionLevelInt;
    public long distance_SN;
    public long radius_SN;
    public int cdFrame;
    public List<ActionStateFVO> stateIdList = [];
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
    public bool isUseBigNumber;
    public List<UnitActionHitBuffVO> damageHitBuffList = [];
    public List<UnitActionHitBuffVO> healHitBuffList = [];
    public int backShakeFrame = -1;

    public override void Init()
    {
        base.Init();
        actionLevelInt = (int)Enum.Parse<Enum_Unit.ActionLevel>(actionLevel);
    }

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in stateIdList)
            handler.AddId(row.stateId);
        foreach (var row in damageHitBuffList)
            handler.AddId(row.buffId);
        foreach (var row in healHitBuffList)
            handler.AddId(row.buffId);
    }
}
