/// <summary>The record of an immunity to an effect type.</summary>
public class BuffImmuneSpecialEffectCA : BuffImmuneEffectCA;
