namespace Adv;

/// <summary>The sets of ground that a map may be laid with.</summary>
public class MapDrawCore
{
    public string[] brushs = ["Forest"];
}
