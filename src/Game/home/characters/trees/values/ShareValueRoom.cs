namespace Simple.BehaviorTree;

/// <summary>A coach that several nodes mean.</summary>
public class ShareValueRoom : ShareValueBase<RoomVO>
{
    public RoomVO? r;

    public override RoomVO? ShareVal { get => r; set => r = value; }
}
