/// <summary>The record of a question about a card's owner.</summary>
public class BuffJudgeCardIsOwnerCA : BuffBaseCA;
