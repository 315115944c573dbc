/// <summary>The record of a ban on normal attacks.</summary>
public class BuffCantNormalAttackCA : BuffSustainCA;
