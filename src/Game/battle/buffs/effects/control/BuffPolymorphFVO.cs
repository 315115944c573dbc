/// <summary>A form that a unit can take, and who decides for it then.</summary>
public class BuffPolymorphFVO
{
    public FactoryOrder targetCreatureId = new();
    public FactoryOrder targetControllerId = new();
}
