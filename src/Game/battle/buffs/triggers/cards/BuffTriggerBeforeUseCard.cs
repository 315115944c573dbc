/// <summary>Waits until a card is about to be played.</summary>
public class BuffTriggerBeforeUseCard(BuffTriggerBeforeUseCardCA ca) : BuffTriggerCardBase(ca, Enum_Event.BeforeUseCard);
