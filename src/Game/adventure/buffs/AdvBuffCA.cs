/// <summary>A buff of the arena.</summary>
public class AdvBuffCA : CABase
{
    public string name = "";
    public string fxUrl = "";
    public FactoryOrder audio = new();
}
