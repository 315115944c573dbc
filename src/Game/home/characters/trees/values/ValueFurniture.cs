namespace Simple.BehaviorTree;

/// <summary>A piece of furniture; only other nodes can give one.</summary>
public class ValueFurniture : ValueBase<HomeFurniture>
{
    public static readonly string[] ValueTileType = ["无"];

    public enValueFurniture tileType;

    public ValueFurniture() { }

    public ValueFurniture(enValueRegion region)
    {
        this.region = region;
        type = enValueType.Furniture;
    }

    public ValueFurniture(enValueFurniture tileType) : this(enValueRegion.constant) => this.tileType = tileType;

    public override HomeFurniture? Val => CurNode is null || tileType == enValueFurniture.none ? null : Unknown(tileType);
}
