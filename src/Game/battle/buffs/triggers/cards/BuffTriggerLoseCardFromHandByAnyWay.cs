/// <summary>Waits until a hand has lost a card, in whichever way.</summary>
public class BuffTriggerLoseCardFromHandByAnyWay(BuffTriggerCardBaseCA ca) : BuffTriggerCardBase(ca, Enum_Event.LoseCardFromHand_AnyWay);
