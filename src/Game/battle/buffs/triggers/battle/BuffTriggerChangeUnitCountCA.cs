/// <summary>The record of a buff that waits until somebody comes or leaves.</summary>
public class BuffTriggerChangeUnitCountCA : BuffTriggerBaseCA;
