namespace Adv;

/// <summary>The tile sets of a map.</summary>
public class MapDrawCore
{
    public string[] brushs = ["Forest"];
}
