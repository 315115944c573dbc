/// <summary>The record of a question about the weather.</summary>
public class BuffJudgeWeatherCA : BuffBaseCA
{
    public FactoryOrder weather = new();
}
