namespace Simple.BehaviorTree;

/// <summary>Finds the coach beside somebody's own.</summary>
public class FindAroundRoom : Question<FindAroundRoomCA>
{
    protected override bool Test(FindAroundRoomCA cfg)
    {
        if (GetValue(cfg.role)?.curTile is not { } tile || !Enum.IsDefined(cfg.rule) || Home?.rooms is not { } rooms)
            return false;
        var index = tile.roomIdx + (cfg.rule == enAroundEnum.left ? -1 : 1);
        if ((uint)index >= (uint)rooms.Length)
            return false;
        SetValue(cfg.room, rooms[index]);
        return true;
    }
}
