/// <summary>The record of a question about jobs.</summary>
public class BuffJudgeJobCA : BuffBaseCA
{
    public FactoryOrder jobId = new();

    /// <summary>The fallen count too.</summary>
    public bool isIncludeFall;
}
