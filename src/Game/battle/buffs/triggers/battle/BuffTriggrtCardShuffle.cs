/// <summary>Waits until a deck is shuffled.</summary>
public class BuffTriggrtCardShuffle(BuffTriggrtCardShuffleCA ca) : BuffTriggerBase(ca, Enum_Event.CardShuffle);
