/// <summary>The record of a question about critical hits.</summary>
public class BuffJudgeCritCA : BuffBaseCA;
