/// <summary>Keeps buffs of one effect type away from its holder.</summary>
public class BuffImmuneSpecialEffect(BuffImmuneSpecialEffectCA ca) : BuffImmuneEffect(ca, "ImmuneSpecialEffect");
