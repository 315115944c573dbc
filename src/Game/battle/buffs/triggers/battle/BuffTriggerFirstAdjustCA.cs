/// <summary>The record of a buff that waits for the second fight.</summary>
public class BuffTriggerFirstAdjustCA : BuffTriggerBaseCA;
