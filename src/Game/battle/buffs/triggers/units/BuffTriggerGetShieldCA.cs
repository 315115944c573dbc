/// <summary>The record of a buff that waits for a first shield.</summary>
public class BuffTriggerGetShieldCA : BuffTriggerLoseShieldCA;
