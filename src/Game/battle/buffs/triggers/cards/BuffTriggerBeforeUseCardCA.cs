/// <summary>The record of a buff that waits until a card is about to be played.</summary>
public class BuffTriggerBeforeUseCardCA : BuffTriggerCardBaseCA;
