/// <summary>Waits for the end of each fight.</summary>
public class BuffTriggerFightEnd(BuffTriggerFightEndCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_BattleEnd);
