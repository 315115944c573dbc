namespace tarn.home;

/// <summary>Where a character stays. The game doesn't use this.</summary>
public class RoleVO
{
    public int roomIndex;
    public TileVO? stayTile;
}
