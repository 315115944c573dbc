namespace Simple.BehaviorTree;

/// <summary>A coach.</summary>
public class ValueRoom : ValueBase<RoomVO>
{
    public static readonly string[] ValueRoomType = ["无", "当前"];

    public enValueRoom roomType = enValueRoom.self;

    public ValueRoom() { }

    public ValueRoom(enValueRegion region)
    {
        this.region = region;
        type = enValueType.Room;
    }

    public ValueRoom(enValueRoom roomType) : this(enValueRegion.constant) => this.roomType = roomType;

    public bool IsAlwaysNull => region == enValueRegion.constant && roomType == enValueRoom.none;

    public override RoomVO? Val => CurNode is not { } node ? null : roomType switch
    {
        enValueRoom.none => null,
        enValueRoom.self => RoomOf(node.GetOwner<HomeCharacter>()),
        _ => Unknown(roomType),
    };

    public static RoomVO? RoomOf(HomeCharacter? character) => character?.curTile is { } tile
        ? ((HomeManager)CBus.Instance.GetManager("HomeManager")!).GetRoom(tile.roomIdx)
        : null;
}
