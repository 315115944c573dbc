/// <summary>The record of an answer to hits.</summary>
public class BuffSefTriggerGetDamageCA : BuffSelfTriggerBaseCA
{
    public List<DamageTypeFVO> typeList = [];
}
