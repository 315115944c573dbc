/// <summary>The record of a buff that waits for each fight.</summary>
public class BuffTriggerBattleStartCA : BuffTriggerBaseCA;
