/// <summary>The record of a buff that waits until a deck is shuffled.</summary>
public class BuffTriggrtCardShuffleCA : BuffTriggerBaseCA;
