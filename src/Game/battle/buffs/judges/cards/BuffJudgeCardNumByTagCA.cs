/// <summary>The record of a question about the number of cards with a tag.</summary>
public class BuffJudgeCardNumByTagCA : BuffJudgeCardNumCA;
