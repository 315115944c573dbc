/// <summary>A buff that is asked for.</summary>
public class BuffJudgeBuffListFVO
{
    public FactoryOrder buffId = new();
}
