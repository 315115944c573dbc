/// <summary>The record of a buff that comes with a kill.</summary>
public class BuffSelfTriggerKillWithSkillCA : BuffSelfTriggerBaseCA
{
    public bool isEnemyOnly;

    /// <summary>Only kills with skills count.</summary>
    public bool isSkill;
}
