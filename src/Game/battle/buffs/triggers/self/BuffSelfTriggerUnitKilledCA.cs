/// <summary>The record of a buff that comes at its holder's death.</summary>
public class BuffSelfTriggerUnitKilledCA : BuffSelfTriggerBaseCA;
