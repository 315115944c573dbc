/// <summary>Ore out of a mine.</summary>
public class MineItemCA : ExpItemCA
{
    public int diamond;
}
