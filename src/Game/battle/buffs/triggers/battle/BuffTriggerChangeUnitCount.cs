/// <summary>Waits until somebody comes onto the field or leaves it.</summary>
public class BuffTriggerChangeUnitCount(BuffTriggerChangeUnitCountCA ca) : BuffTriggerBase(ca, Enum_Event.OnChangeUnitCount);
