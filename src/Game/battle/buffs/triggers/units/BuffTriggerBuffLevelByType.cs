/// <summary>Waits until any buff of a group reaches a level.</summary>
public class BuffTriggerBuffLevelByType(BuffTriggerBuffLevelByTypeCA ca) : BuffTriggerBuffLevel(ca)
{
    public override void Check(BuffSustain buff, int buffLvDiff)
    {
        if (buff.target is Unit unit)
            Compare(unit, buff.ca.buffTypeFO.id, unit.buffSystem.GetBuffLevel(buff.ca.id));
    }
}
