/// <summary>The record of a buff that waits for the loss of a shield.</summary>
public class BuffTriggerLoseShieldCA : BuffTriggerByTargetTypeBaseCA;
