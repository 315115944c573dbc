/// <summary>The record of a buff that waits for the level of a group's buff.</summary>
public class BuffTriggerBuffLevelByTypeCA : BuffTriggerBuffLevelCA;
