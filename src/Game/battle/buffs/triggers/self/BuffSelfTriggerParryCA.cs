/// <summary>The record of an answer to parried hits.</summary>
public class BuffSelfTriggerParryCA : BuffSelfTriggerBaseCA;
