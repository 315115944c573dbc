/// <summary>Waits until a card is made.</summary>
public class BuffTriggerDrawCard(BuffTriggerDrawCardCA ca) : BuffTriggerCardBase(ca, Enum_Event.GuildanceCondition_CreateCard);
