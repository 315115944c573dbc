/// <summary>Waits until the hand can be thrown away again.</summary>
public class BuffTriggerDiscardCardActive(BuffTriggerBaseCA ca) : BuffTriggerBase(ca, Enum_Event.OnDiscardCardActive);
