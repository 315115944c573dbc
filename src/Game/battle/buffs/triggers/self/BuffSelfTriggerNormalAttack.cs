/// <summary>Comes with its holder's normal attacks.</summary>
public class BuffSelfTriggerNormalAttack(BuffSelfTriggerNormalAttackCA ca) : BuffSelfTriggerBase(ca, "NormalAttack");
