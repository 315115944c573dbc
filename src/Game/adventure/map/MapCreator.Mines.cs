namespace Adv;

public partial class MapCreator
{
    private const int TriesMax = 1000;

    /// <summary>Marks a cell that a mine occupies.</summary>
    private const int MineBuild = 720000;

    /// <summary>Spreads mines over the map until they offer the given number of digs.</summary>
    public void InitMineCount(int mine)
    {
        ReadMines();
        if (mineTile.Count == 0)
            return;
        var tries = 0;
        for (; tries < TriesMax && mine > 0; tries++)
        {
            var spot = mineTile[KX.Basic.Random.Range(0, mineTile.Count)];
            // A pick changes the weights, and the spot may have another turn.
            if (spot.min <= mine && MathUtil.GetRandomByWeight([.. spot.pair]) is { } kind)
                mine -= PlaceMine(spot, kind);
        }
        if (tries == TriesMax)
            Log.Error("可挖的矿计算没有通过,安全起见中断了寻找");
    }

    /// <summary>A free cell at a place or in one of the rings around it.</summary>
    public Vector3 GetEmptyTilePos(int range, Vector3 pos)
    {
        if (tileDic.TryGetValue(pos, out var own) && own.enemeyGroupID == 0 && own.tileType != TileType.Water)
            return pos;
        for (var ring = 1; ring < range; ring++)
            for (var x = -ring; x <= ring; x++)
                for (var z = -ring; z <= ring; z++)
                {
                    var place = pos + new Vector3(x, 0, z);
                    if (tileDic.TryGetValue(place, out var tile) && tile is { enemeyGroupID: 0, buildID: 0 } && tile.tileType != TileType.Water)
                        return place;
                }
        return Vector3.Zero;
    }

    private void ReadMines()
    {
        var (groups, events) = (Partner.Factory<MineGroupFactory>(), Partner.Factory<AdvEventFactory>());
        for (var index = 0; index < mineTile.Count; index++)
        {
            var spot = mineTile[index];
            var group = groups.GetCA(spot.mineid, false) as MineGroupCA ?? throw new KeyNotFoundException($"There is no group of mines {spot.mineid}.");
            var kinds = group.mines.ConvertAll(mine => (MineEventCA)events.GetCA(mine.id.id, false)!);
            spot.pair = [.. kinds.Select(kind => new KX.Basic.Pair<MineEventCA, int>(kind, kind.proportion))];
            spot.mineEventCAs = new MineEventCA?[kinds.Count];
            (spot.min, spot.max, spot.range) = (int.MaxValue, 0, group.range);
            foreach (var kind in kinds)
                (spot.min, spot.max) = (Math.Min(spot.min, kind.mineNum), Math.Max(spot.max, kind.mineNum));
            mineTile[index] = spot;
        }
    }

    private int PlaceMine(in MineData spot, MineEventCA kind)
    {
        var mine = (MineEvent)Partner.Factory<AdvEventFactory>().Produce(kind.id)!;
        var place = GetEmptyTilePos(spot.range, spot.pos);
        mine.SetPos(place);
        if (tileDic.TryGetValue(place, out var tile))
            tile.buildID = MineBuild;
        return kind.mineNum;
    }
}
