/// <summary>The record of a buff that waits for the first fight.</summary>
public class BuffTriggerFirstBattleStartCA : BuffTriggerBaseCA;
