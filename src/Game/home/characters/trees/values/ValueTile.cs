namespace Simple.BehaviorTree;

/// <summary>A cell of a coach.</summary>
public class ValueTile : ValueBase<TileVO>
{
    public static readonly string[] ValueTileType = ["无", "出口"];

    public enValueTile tileType;

    public ValueTile() { }

    public ValueTile(enValueRegion region)
    {
        this.region = region;
        type = enValueType.Tile;
    }

    public ValueTile(enValueTile tileType) : this(enValueRegion.constant) => this.tileType = tileType;

    public override TileVO? Val => CurNode is not { } node ? null : tileType switch
    {
        enValueTile.none => null,
        enValueTile.outdoor => node.GetOwner<TileVO>(),
        _ => Unknown(tileType),
    };
}
