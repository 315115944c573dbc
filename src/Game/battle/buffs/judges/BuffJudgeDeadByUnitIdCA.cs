/// <summary>The record of a question about somebody's life.</summary>
public class BuffJudgeDeadByUnitIdCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Unit.SelfMask"/>.</summary>
    public string team = "";

    public FactoryOrder unit = new();

    /// <summary>For when no unit is given.</summary>
    public List<UnitTagFVO> targetTagList = [];

    public bool isDead;
}
