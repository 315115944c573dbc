/// <summary>The record of another mind.</summary>
public class BuffChangeControllerCA : BuffBaseCA
{
    public FactoryOrder controllerId = new();
}
