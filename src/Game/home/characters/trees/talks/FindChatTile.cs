namespace Simple.BehaviorTree;

/// <summary>Finds cells on which two or three characters can stand to talk.</summary>
public class FindChatTile : Question<FindChatTileCA>
{
    protected override bool Test(FindChatTileCA cfg)
    {
        if (Me is not { curTile: { } mine } me || GetValue(cfg.character1) is not { curTile: { } his } partner || his.roomIdx != mine.roomIdx
            || ValueRoom.RoomOf(me) is not { } room)
            return false;
        var floor = room.floorMap;
        var distance = Math.Max(GetValue(cfg.distance), 1);
        var (to, way) = Choose(floor, mine, his, distance);
        if (floor.GetTileVO(to.x - distance * way, to.y) is not { } from)
            return false;
        if (GetValue(cfg.character2) is { } third)
        {
            if (floor.GetTileVO((from.x + to.x) / 2, from.y + 1) is not { } between || !between.isEmpty(""))
                return false;
            SetValue(cfg.tileC, between);
            if (!CanStandOn(third, between))
                return false;
        }
        if (!CanStandOn(me, from) || !CanStandOn(partner, to) || !Places.IsFree(from, me, partner) || !Places.IsFree(to, me, partner))
            return false;
        SetValue(cfg.tileA, from);
        SetValue(cfg.tileB, to);
        return true;
    }

    private static bool CanStandOn(HomeCharacter who, TileVO place) => who.curTile == place || who.HasWay(place);

    private static (TileVO To, int Way) Choose(HomeMap floor, TileVO mine, TileVO his, int distance)
    {
        var (dx, dy) = (his.x - mine.x, his.y - mine.y);
        var (sx, sy) = (Math.Sign(dx), Math.Sign(dy));
        if (IsClear(floor, his, -sx, distance))
            return (his, -sx);
        if (IsClear(floor, mine, sx, distance))
            return (mine, sx);
        if (IsClear(floor, mine, -sx, distance))
            return (mine, -sx);
        var last = mine;
        for (var i = 1; i < Math.Abs(dx) - 1; i++)
            for (var j = 1; j < Math.Abs(dy) - 1; j++)
                if (floor.GetTileVO(mine.x + i * sx, mine.y + j * sy) is { } tile)
                {
                    last = tile;
                    if (IsClear(floor, tile, -sx, distance))
                        return (tile, sx);
                }
        return (last, sx);
    }

    private static bool IsClear(HomeMap floor, TileVO from, int way, int distance)
    {
        for (var step = 0; way != 0 && step < distance && floor.GetTileVO(from.x + step * way, from.y) is { } tile; step++)
            if (!tile.isEmpty(""))
                return false;
        return true;
    }
}

/// <summary>The characters who want to talk, how far apart, and where to store their cells.</summary>
public class FindChatTileCA : ConditionalCA
{
    public ValueCharacter character1 = new(enValueRegion.tree);
    public ValueCharacter character2 = new(enValueRegion.tree);
    public ValueTile tileA = new(enValueRegion.tree);
    public ValueTile tileB = new(enValueRegion.tree);
    public ValueTile tileC = new(enValueRegion.tree);
    public Value<int> distance = new(4, enValueRegion.constant);
}
