/// <summary>The record of an answer to whoever hits.</summary>
public class BuffAntiInjureCA : BuffSustainCA
{
    public FactoryOrder buff = new();

    /// <summary>The name under which the answer finds the damage.</summary>
    public string customTag = "";
}
