namespace tarn.home;

/// <summary>Where somebody stays.</summary>
public class RoleVO
{
    public int roomIndex;
    public TileVO? stayTile;
}
