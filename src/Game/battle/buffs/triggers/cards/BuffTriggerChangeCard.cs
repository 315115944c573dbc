/// <summary>Waits until a card turns into another one.</summary>
public class BuffTriggerChangeCard(BuffTriggerChangeCardCA ca) : BuffTriggerCardBase(ca, Enum_Event.GuildanceCondition_ChangeCard);
