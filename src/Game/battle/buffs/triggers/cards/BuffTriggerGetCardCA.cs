/// <summary>The record of a buff that waits until a card comes into a hand.</summary>
public class BuffTriggerGetCardCA : BuffTriggerCardBaseCA;
