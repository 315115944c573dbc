/// <summary>The record of a question about two cards' colours.</summary>
public class BuffJudgeCardColorCA : BuffBaseCA
{
    public bool isSameColor;
}
