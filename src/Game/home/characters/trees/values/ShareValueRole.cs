namespace Simple.BehaviorTree;

/// <summary>Somebody whom several nodes mean.</summary>
public class ShareValueRole : ShareValueBase<HomeCharacter>
{
    public HomeCharacter? r;

    public override HomeCharacter? ShareVal { get => r; set => r = value; }
}
