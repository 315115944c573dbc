/// <summary>The record of a buff that waits until a card is made.</summary>
public class BuffTriggerDrawCardCA : BuffTriggerCardBaseCA;
