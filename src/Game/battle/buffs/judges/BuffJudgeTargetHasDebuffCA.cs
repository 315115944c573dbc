/// <summary>The record of a question about bad buffs.</summary>
public class BuffJudgeTargetHasDebuffCA : BuffBaseCA;
