/// <summary>A battle that opens after some visits to a place on the map.</summary>
public class LevelListFVO
{
    public int count;
    public FactoryOrder id = new();
    public string modePath = "";
}
