/// <summary>The record of a buff that comes with normal attacks.</summary>
public class BuffSelfTriggerNormalAttackCA : BuffSelfTriggerBaseCA;
