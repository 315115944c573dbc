/// <summary>Answers the hit that would kill; a heal then saves its holder.</summary>
public class BuffSelfTriggerGetDeadlyDamage(BuffSelfTriggerGetDeadlyDamageCA ca) : BuffSelfTriggerBase(ca, "DeadlyDamage");
