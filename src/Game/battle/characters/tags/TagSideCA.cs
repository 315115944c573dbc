/// <summary>The record of where somebody belongs.</summary>
public class TagSideCA : TagCA
{
    public string sideName = "";
}
