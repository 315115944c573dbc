/// <summary>The record of a buff that waits for the end of each fight.</summary>
public class BuffTriggerFightEndCA : BuffTriggerBaseCA;
