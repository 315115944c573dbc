/// <summary>Waits until a hand has a new card: another one, or one that has changed.</summary>
public class BuffTriggerGetCardInHandByAnyWay(BuffTriggerCardBaseCA ca) : BuffTriggerCardBase(ca, Enum_Event.GetCardInHand_AnyWay);
