/// <summary>The record of an answer to the hit that would kill.</summary>
public class BuffSelfTriggerGetDeadlyDamageCA : BuffSelfTriggerBaseCA;
