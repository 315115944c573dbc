namespace Adv;

/// <summary>A building that maps may hold.</summary>
public class BuildInfo
{
    public int id;
    public string name = "";
    public int xWidth;
    public int yWidth;
    public Template template = null!;
}
