namespace Simple.BehaviorTree;

/// <summary>A group that several nodes mean.</summary>
public class ShareValueGroup : ShareValueBase<HomeGroup>
{
    public HomeGroup? r;

    public override HomeGroup? ShareVal { get => r; set => r = value; }
}
