namespace Simple.BehaviorTree;

/// <summary>How far somebody has come on his way to another coach.</summary>
public enum ChangeRoomSta
{
    find,
    moveTile,
    moveRoom,
    over,
}
