/// <summary>The record of a buff that waits until a card leaves the battle.</summary>
public class BuffTriggerExiledCA : BuffTriggerCardBaseCA;
