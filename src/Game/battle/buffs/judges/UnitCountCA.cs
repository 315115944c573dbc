/// <summary>The record of a buff that counts the units around its holder.</summary>
public class UnitCountCA : BuffRecordDataBaseCA
{
    private const long HalfHeightSN = 100000;

    private static readonly List<Unit> Found = [];

    /// <summary>The name of an <see cref="Enum_Unit.TargetType"/>.</summary>
    public string targetType = "";

    public List<UnitTagFVO> targetTagList = [];

    /// <summary>Kept for the data; the area is always that high.</summary>
    public long halfHeight_SN = HalfHeightSN;

    /// <summary>Kept for the data; the radius counts.</summary>
    public long halfWidth_SN;

    /// <summary>The name of an <see cref="Enum_Unit.AttributeType"/>.</summary>
    public string attributeType = "";

    /// <summary>The name of an <see cref="Enum_Buff.Condition"/>.</summary>
    public string condition = "";

    /// <summary>The name of an <see cref="Enum_Unit.AttributeNumType"/>.</summary>
    public string numberType = "";

    public long number_SN;
    public FactoryOrder filterBuffTypeFO = new();
    public FactoryOrder filterBuffFO = new();

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string filterBuffJudgeType = "";

    public int filterBuffLevel;

    /// <summary>The name of an <see cref="Enum_Unit.Stance"/>.</summary>
    public string filterStance = "";

    /// <summary>The name of an <see cref="Enum_Unit.Position"/>.</summary>
    public string filterPosition = "";

    /// <summary>Only units that aim at the buff's owner count.</summary>
    public bool isAimSelf;

    public long radius_SN;

    /// <summary>How many there are, as the owner sees friends and foes.</summary>
    internal int CountAround(Unit holder, Unit owner)
    {
        if (radius_SN <= 0)
            return 0;
        var centre = holder.GetUnitOffsetPosition();
        var mask = TargetFilter.CountMask(targetType, owner) ?? 0;
        var candidates = TargetFilter.FindCandidates(
            Partner.Manager<HitTestManager>(), targetType, mask, centre.x_SN, centre.y_SN, radius_SN, HalfHeightSN, owner, holder);
        Partner.Manager<UnitManager>().GetTargetList(
            candidates, Found, -1, condition, attributeType, numberType, number_SN, targetTagList, filterBuffFO.id, filterBuffJudgeType, filterBuffLevel,
            filterBuffTypeFO.id, filterStance, filterPosition, centre.x_SN, owner, isAimSelf, false, "Or");
        var count = Found.Count;
        Found.Clear();
        return count;
    }
}
