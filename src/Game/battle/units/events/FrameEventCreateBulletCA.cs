/// <summary>The record of a shot: the bullet, and whom it is for.</summary>
public class FrameEventCreateBulletCA : FrameEventCA
{
    /// <summary>
    /// Only this id is handed on for preloading below. buffFO and buffTypeFO also name records, but
    /// they describe which targets to pick.
    /// </summary>
    public FactoryOrder bulletId = new();
    public string targetType = "";
    public long offSetX_SN;
    public long offSetZ_SN;
    /// <summary>
    /// The fields from attributeType to targetCount bear the names that TargetFilterSchema.Reg
    /// registers as strings, so a rename must be made in both places.
    /// </summary>
    public bool isUseTargetFilter;
    public string targetFilterType = "";
    public List<UnitTagFVO> targetTagList = [];
    public string tagType = "";
    /// <summary>
    /// A record that sets no height keeps this value, while the width starts at 0.
    /// </summary>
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

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(bulletId);
    }
}
