/// <summary>The record of a buff that waits until a card turns into another one.</summary>
public class BuffTriggerChangeCardCA : BuffTriggerCardBaseCA;
