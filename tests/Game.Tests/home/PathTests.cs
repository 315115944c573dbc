using tarn.home;

namespace Game.Tests.home;

/// <summary>Ways over a floor with furniture on it: "#" marks what is in the way.</summary>
public class PathTests : GameTest
{
    public PathTests()
    {
        CBus.Instance.RegManager("ResManager", new ResManager(), Enum_System.OperationType.None);
        CBus.Instance.RegManager("HomeManager", new Alone { CellX = 1, CellY = 1, CellZ = 1 }, Enum_System.OperationType.None);
    }

    /// <summary>A home without managers: paths only need its measures.</summary>
    private sealed class Alone : HomeManager
    {
        public override void InitParams() { }
    }

    [Theory]
    [InlineData("........|........|........|........", 5, 3, "3,3 5,3")]
    [InlineData("........", 0, 0, "")]
    [InlineData("..#..|..#..|.....", 4, 0, "2,2 4,0")]
    [InlineData("..#..|..#..|..#..", 4, 0, null)]
    [InlineData(".....|..#..|.....", 4, 0, "2,2 4,0")]
    [InlineData(".....|.....|..#..", 4, 0, "4,0")]
    [InlineData("....#", 4, 0, null)]
    [InlineData("...|..#|.#.", 2, 2, null)]
    public void The_shortest_way_turns_only_where_it_must(string floor, int x, int y, string? expected)
    {
        var map = Floor(floor.Split('|'));
        List<TileVO>? found = [];
        PathfindManager.GetInstance().RequestPathfind(null, map.vo, map.GetTileVO(0, 0)!, map.GetTileVO(x, y)!, path => found = path);
        Assert.Equal(expected, found is null ? null : string.Join(' ', found.Select(tile => $"{tile.x},{tile.y}")));
    }

    private static HomeMap Floor(string[] rows)
    {
        var map = new HomeMap(new RoomVO());
        map.Init(0, 0, rows[0].Length, rows.Length, MapType.floor);
        foreach (var tile in map.vo.grid)
            if (rows[tile.y][tile.x] == '#')
                tile.homeFurniture.Add(Thing);
        return map;
    }

    private static HomeFurniture Thing
    {
        get
        {
            // Only its record is used, so it needs no scene and no factories.
            var thing = (HomeFurniture)System.Runtime.CompilerServices.RuntimeHelpers.GetUninitializedObject(typeof(HomeFurniture));
            ((Product)thing).ca = new HomeFurnitureCA { hasCollision = true };
            return thing;
        }
    }
}
