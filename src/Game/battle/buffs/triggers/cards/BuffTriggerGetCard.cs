/// <summary>Waits until a card comes into a hand.</summary>
public class BuffTriggerGetCard(BuffTriggerGetCardCA ca) : BuffTriggerCardBase(ca, Enum_Event.GuildanceCondition_GetCardInHand);
