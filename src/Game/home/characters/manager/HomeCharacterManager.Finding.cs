namespace tarn.home;

public partial class HomeCharacterManager
{
    /// <summary>How many columns apart people like to be, and how many they have to.</summary>
    private const int Elbows = 6, Shoulders = 4;

    /// <summary>How many columns at a room's ends lie half behind its frame.</summary>
    internal const int Edge = 3;

    private readonly List<int> takenColumns = [];

    public HomeCharacter? GetCharacterById(int id) => _performRoles.Values.Concat(_roles.Values).Concat(_spRoles.Values).FirstOrDefault(one => one.ca.id == id);

    public HomeCharacter? GetPassenger(string uid) => _passengers.TryGetValue(uid, out var found) ? found : null;

    public int GetRoleCountByRoomIdx(int roomIdx) => _roles.Values.Concat(_spRoles.Values).Count(one => one.RoomIdx == roomIdx);

    /// <summary>The nearest one in the room of a cell, by the marks that it has and hasn't.</summary>
    public HomeCharacter? GetCloseRole(TileVO? vo, List<HomeCharacter>? except, List<string>? checkTags, List<string>? filterTags)
    {
        if (vo is null)
            return null;
        return _roles.Values.Where(Fits).MinBy(one => Math.Abs(one.curTile!.x - vo.x) + Math.Abs(one.curTile.y - vo.y));

        bool Fits(HomeCharacter one) =>
            !_hideRoles.Contains(one) && except?.Contains(one) != true && !one.IsIn(enCharacterStates.pick) && one.RoomIdx == vo.roomIdx
            && one.curTile is { } tile && tile != vo && one.tagPart is { } tags
            && checkTags?.TrueForAll(tags.IsHaveTag) != false && filterTags?.Exists(tags.IsHaveTag) != true;
    }

    /// <summary>Somebody whose count of a flag is a number, or anything but 0 for −1.</summary>
    public HomeCharacter? GetRoleByFlag(string flag, int n, HomeCharacter? except, HomeCharacter? source, enOrderRole orderType)
    {
        if (source is null)
            return null;
        var fitting = _roles.Values.Where(one => one != except && !one.IsIn(enCharacterStates.pick) && (n == -1 ? one.GetFlag(flag) != 0 : one.GetFlag(flag) == n));
        if (orderType == enOrderRole.closest)
            return fitting.MinBy(source.DistanceSq);
        if (orderType != enOrderRole.normal)
            Log.Error($"未知的类型:{orderType}");
        return fitting.FirstOrDefault();
    }

    /// <summary>Whether others stand right beside a cell or are on the way there.</summary>
    internal bool IsCrowded(TileVO tile, params IList<HomeCharacter> except) => SpaceAt(tile.x, TakenColumns(tile.roomIdx, except)) < Shoulders;

    /// <summary>The nearest free cell where somebody is in nobody's way; in a full room they stand closer. None if he may stay, or has to.</summary>
    internal TileVO? FindAside(HomeCharacter who, TileVO from)
    {
        var taken = TakenColumns(from.roomIdx, who);
        return SpaceAt(from.x, taken) >= Shoulders ? null : FindSpace(from, taken, Elbows) ?? FindSpace(from, taken, Shoulders);
    }

    private TileVO? FindSpace(TileVO from, List<int> taken, int space)
    {
        var floor = _homeManager.GetRoom(from.roomIdx).floorMap;
        for (var way = 0; way < floor.vo.maxX; way++)
            foreach (var column in (ReadOnlySpan<int>)[from.x - way, from.x + way])
                for (var row = floor.vo.maxY - 1; row >= 0 && column >= Edge && column < floor.vo.maxX - Edge && SpaceAt(column, taken) >= space; row--)
                    if (floor.GetTileVO(column, row) is { } tile && tile.isEmpty(""))
                        return tile;
        return null;
    }

    /// <summary>Where along a room somebody stands, or will. The list is the same for everybody who asks.</summary>
    internal List<int> TakenColumns(int room, params IList<HomeCharacter> except)
    {
        takenColumns.Clear();
        foreach (var one in Everybody)
            if (!except.Contains(one) && (one.IsIn(enCharacterStates.move) ? one.movePart?.target : one.curTile) is { } his && his.roomIdx == room)
                takenColumns.Add(his.x);
        return takenColumns;
    }

    /// <summary>How many columns away the nearest of them is, as far as it matters.</summary>
    internal static int SpaceAt(int column, List<int> taken)
    {
        var space = Elbows;
        foreach (var other in taken)
            space = Math.Min(space, Math.Abs(other - column));
        return space;
    }
}
