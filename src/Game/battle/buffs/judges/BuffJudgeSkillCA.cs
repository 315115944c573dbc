/// <summary>The record of a question about skills.</summary>
public class BuffJudgeSkillCA : BuffBaseCA;
