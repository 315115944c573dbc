namespace Simple.BehaviorTree;

/// <summary>A cell that several nodes mean.</summary>
public class ShareValueTile : ShareValueBase<TileVO>
{
    public TileVO? r;

    public override TileVO? ShareVal { get => r; set => r = value; }
}
