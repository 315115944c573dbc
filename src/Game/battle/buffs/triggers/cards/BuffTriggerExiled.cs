/// <summary>Waits until a card leaves the battle.</summary>
public class BuffTriggerExiled(BuffTriggerExiledCA ca) : BuffTriggerCardBase(ca, Enum_Event.ExiledCard);
