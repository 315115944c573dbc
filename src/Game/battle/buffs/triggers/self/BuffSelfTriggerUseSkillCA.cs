/// <summary>The record of a buff that comes with skills.</summary>
public class BuffSelfTriggerUseSkillCA : BuffSelfTriggerBaseCA;
