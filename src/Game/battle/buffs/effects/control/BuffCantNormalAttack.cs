/// <summary>Its holder makes no normal attacks.</summary>
public class BuffCantNormalAttack(BuffCantNormalAttackCA ca) : BuffSustain(ca, "BanNormalAttack");
