namespace Simple.BehaviorTree;

/// <summary>A piece of furniture that several nodes mean.</summary>
public class ShareValueFurniture : ShareValueBase<HomeFurniture>
{
    public HomeFurniture? r;

    public override HomeFurniture? ShareVal { get => r; set => r = value; }
}
