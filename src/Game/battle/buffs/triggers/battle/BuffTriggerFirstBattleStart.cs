/// <summary>Waits for the first fight.</summary>
public class BuffTriggerFirstBattleStart(BuffTriggerFirstBattleStartCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_FirstBattleStart);
