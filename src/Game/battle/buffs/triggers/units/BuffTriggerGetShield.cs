/// <summary>Waits until somebody gets a first shield.</summary>
public class BuffTriggerGetShield(BuffTriggerGetShieldCA ca) : BuffTriggerLoseShield(ca, Enum_Event.GetShield);
