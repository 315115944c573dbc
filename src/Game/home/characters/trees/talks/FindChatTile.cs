namespace Simple.BehaviorTree;

/// <summary>Finds cells on which two or three characters can stand to talk.</summary>
public class FindChatTile : Question<FindChatTileCA>
{
    protected override bool Test(FindChatTileCA cfg)
    {
        if (Me is not { curTile: { } ownTile } me || GetValue(cfg.character1) is not { curTile: { } otherTile } partner
            || otherTile.roomIdx != ownTile.roomIdx || ValueRoom.RoomOf(me) is not { } room)
            return false;
        var floor = room.floorMap;
        var distance = Math.Max(GetValue(cfg.distance), 1);
        var (to, direction) = Choose(floor, ownTile, otherTile, distance);
        if (floor.GetTileVO(to.x - distance * direction, to.y) is not { } from)
            return false;
        if (GetValue(cfg.character2) is { } third)
        {
            if (floor.GetTileVO((from.x + to.x) / 2, from.y + 1) is not { } between)
                return false;
            SetValue(cfg.tileC, between);
            if (!CanStandOn(floor, third, between))
                return false;
        }
        if (!CanStandOn(floor, me, from) || !CanStandOn(floor, partner, to) || !Places.IsFree(from, me, partner) || !Places.IsFree(to, me, partner))
            return false;
        SetValue(cfg.tileA, from);
        SetValue(cfg.tileB, to);
        return true;
    }

    private static bool CanStandOn(HomeMap floor, HomeCharacter character, TileVO place) =>
        floor.vo.IsInSight(place) && (character.curTile == place || character.HasWay(place));

    private static (TileVO To, int Way) Choose(HomeMap floor, TileVO ownTile, TileVO otherTile, int distance)
    {
        var (dx, dy) = (otherTile.x - ownTile.x, otherTile.y - ownTile.y);
        var (sx, sy) = (Math.Sign(dx), Math.Sign(dy));
        if (IsClear(floor, otherTile, -sx, distance))
            return (otherTile, -sx);
        if (IsClear(floor, ownTile, sx, distance))
            return (ownTile, sx);
        if (IsClear(floor, ownTile, -sx, distance))
            return (ownTile, -sx);
        var last = ownTile;
        for (var i = 1; i < Math.Abs(dx) - 1; i++)
            for (var j = 1; j < Math.Abs(dy) - 1; j++)
                if (floor.GetTileVO(ownTile.x + i * sx, ownTile.y + j * sy) is { } tile)
                {
                    last = tile;
                    if (IsClear(floor, tile, -sx, distance))
                        return (tile, sx);
                }
        return (last, sx);
    }

    private static bool IsClear(HomeMap floor, TileVO from, int direction, int distance)
    {
        for (var step = 0; direction != 0 && step < distance && floor.GetTileVO(from.x + step * direction, from.y) is { } tile; step++)
            if (!floor.vo.IsInSight(tile))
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
