/// <summary>Waits for the second fight.</summary>
public class BuffTriggerFirstAdjust(BuffTriggerFirstAdjustCA ca) : BuffTriggerBase(ca, Enum_Event.BattleStatus_FirstAdjust);
