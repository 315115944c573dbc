/// <summary>Comes with its holder's skills.</summary>
public class BuffSelfTriggerUseSkill(BuffSelfTriggerUseSkillCA ca) : BuffSelfTriggerBase(ca, "UseSkillTrigger");
