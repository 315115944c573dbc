/// <summary>The record of a buff that looks for units.</summary>
public class UnitSearchCA : BuffRecordDataBaseCA
{
    /// <summary>The name of an <see cref="Enum_Unit.TargetType"/>.</summary>
    public string targetType = "";

    /// <summary>Each found unit has one of these.</summary>
    public List<UnitTagFVO> targetTagList = [];

    public long halfHeight_SN = TargetFilter.AroundHalfHeightSN;
    public long halfWidth_SN;

    /// <summary>The name of an <see cref="Enum_Unit.AttributeType"/>.</summary>
    public string attributeType = "";

    /// <summary>The name of an <see cref="Enum_Buff.Condition"/>.</summary>
    public string condition = "";

    /// <summary>The name of an <see cref="Enum_Unit.AttributeNumType"/>.</summary>
    public string numberType = "";

    public long number_SN;

    /// <summary>How many at most; 0 for all.</summary>
    public int targetCount;

    /// <summary>Only units with a buff of this group, and then no other buff is asked for.</summary>
    public FactoryOrder filterBuffTypeFO = new();

    public FactoryOrder filterBuffFO = new();

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string filterBuffJudgeType = "";

    public int filterBuffLevel;

    /// <summary>The name of an <see cref="Enum_Unit.Stance"/>.</summary>
    public string filterStance = "";

    /// <summary>The name of an <see cref="Enum_Unit.Position"/>.</summary>
    public string filterPosition = "";

    /// <summary>Only units that aim at the buff's owner.</summary>
    public bool isAimSelf;

    internal UnitSearch Search => new(
        targetType, targetTagList, attributeType, condition, numberType, number_SN, targetCount, filterBuffTypeFO.id, filterBuffFO.id, filterBuffJudgeType, filterBuffLevel,
        filterStance, filterPosition, isAimSelf);
}
