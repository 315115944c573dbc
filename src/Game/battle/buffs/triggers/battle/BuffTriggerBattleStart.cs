/// <summary>Waits for each fight.</summary>
public class BuffTriggerBattleStart(BuffTriggerBattleStartCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_BattleStart);
