/// <summary>Answers hits that its holder has parried.</summary>
public class BuffSelfTriggerParry(BuffSelfTriggerParryCA ca) : BuffSelfTriggerBase(ca, "ParryTrigger");
