namespace tarn.home;

/// <summary>Finds places for characters in a room, at a distance from each other.</summary>
internal static class Places
{
    /// <summary>How many columns apart characters like to be, and how many they have to.</summary>
    private const int WantedSpace = 8, NeededSpace = 5;

    /// <summary>How many columns at a room's ends lie half behind its frame.</summary>
    private const int Edge = 3;

    /// <summary>Whether no other character than the given ones stands right beside a cell or is on the way there.</summary>
    public static bool IsFree(TileVO place, params IList<HomeCharacter> except) => SpaceAt(place.x, TakenIn(place.roomIdx, except)) >= NeededSpace;

    /// <summary>Where a character could use a piece of furniture now.</summary>
    public static IEnumerable<TileVO> FreeFor(HomeCharacter character, HomeFurniture piece) =>
        piece.PlacesFor(character).Keys.Where(place => piece.IsOpen(place) && IsFree(place, character));

    /// <summary>Whether others, guests or crew, work at every place from which the character could use a piece; once it stands at one, only that counts.</summary>
    public static bool IsTaken(HomeCharacter character, HomeFurniture piece)
    {
        var places = piece.PlacesFor(character).Keys;
        return character.curTile is { } here && places.Contains(here) ? IsUsed(here) : places.Count > 0 && places.All(IsUsed);

        bool IsUsed(TileVO place) =>
            HomeCharacterManager.Current.Everybody.Any(other => other != character && other.curTile == place && other.IsIn(enCharacterStates.work));
    }

    /// <summary>Whether a character may use a piece of furniture, and has a free place there.</summary>
    public static bool CanUse(HomeCharacter character, HomeFurniture piece) => piece.CanAddUser(character) && FreeFor(character, piece).Any();

    /// <summary>The nearest free cell where the character is out of the others' way, and neither in the room's frame nor behind furniture; in a full room they stand closer, or beyond furniture. None if it may stay, or has to.</summary>
    public static TileVO? Aside(HomeCharacter character, TileVO from)
    {
        var (floor, taken) = (FloorOf(from.roomIdx), TakenIn(from.roomIdx, [character]));
        if (SpaceAt(from.x, taken) >= NeededSpace && from.x >= Edge && from.x < floor.vo.maxX - Edge && floor.vo.IsInSight(from))
            return null;
        var near = PartAround(floor, from);
        return Nearest(WantedSpace, near.Contains) ?? Nearest(NeededSpace, near.Contains)
            ?? Nearest(WantedSpace, static _ => true) ?? Nearest(NeededSpace, static _ => true);

        TileVO? Nearest(int space, Func<TileVO, bool> fits) => ColumnsOf(floor)
            .Where(column => SpaceAt(column[0].x, taken) >= space)
            .OrderBy(column => Math.Abs(column[0].x - from.x))
            .SelectMany(static column => column)
            .FirstOrDefault(fits);
    }

    /// <summary>Some free cell, behind furniture only if there is no other, and as far as possible away from all characters; with a start, another one to which there is a way.</summary>
    public static TileVO? FarFromAll(int room, TileVO? from = null)
    {
        var (floor, taken) = (FloorOf(room), TakenIn(room, []));
        var inSight = ColumnsOf(floor).SelectMany(static column => column).ToHashSet();
        var free = from is null ? floor.vo.grid.Cast<TileVO>().Where(static cell => cell.isEmpty("")) : PartAround(floor, from).Where(cell => cell != from);
        return free.MaxBy(cell => (inSight.Contains(cell), SpaceAt(cell.x, taken), KX.Basic.Random.Range(0f, 1f)));
    }

    // The free cells to which a character can walk from a cell.
    private static HashSet<TileVO> PartAround(HomeMap floor, TileVO from)
    {
        HashSet<TileVO> part = from.isEmpty("") ? [from] : [];
        var next = new Queue<TileVO>([from]);
        while (next.TryDequeue(out var cell))
            foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, 0), (1, 0), (0, -1), (0, 1)])
                if (floor.GetTileVO(cell.x + x, cell.y + y) is { } beside && beside.isEmpty("") && part.Add(beside))
                    next.Enqueue(beside);
        return part;
    }

    private static HomeMap FloorOf(int room) => Partner.Manager<HomeManager>().GetRoom(room).floorMap;

    // The columns where characters may stand, each from the front to the wall or to furniture.
    private static IEnumerable<TileVO[]> ColumnsOf(HomeMap floor) => Enumerable.Range(Edge, floor.vo.maxX - 2 * Edge)
        .Select(x => Enumerable.Range(0, floor.vo.maxY).Select(y => floor.vo.grid[x, y]).Where(floor.vo.IsInSight).Reverse().ToArray())
        .Where(static column => column.Length > 0);

    // The columns where other characters stand, or will. An animal is only in the way where it sleeps.
    private static int[] TakenIn(int room, IList<HomeCharacter> except) =>
    [
        .. HomeCharacterManager.Current.Everybody.Except(except).Where(static other => other is not HomePet || other.IsIn(enCharacterStates.work))
            .Select(static other => other.IsIn(enCharacterStates.move) ? other.movePart?.target : other.curTile)
            .Where(place => place?.roomIdx == room).Select(static place => place!.x),
    ];

    // How many columns away the nearest other character is, as far as it matters.
    private static int SpaceAt(int column, int[] taken) => taken.Aggregate(WantedSpace, (space, other) => Math.Min(space, Math.Abs(other - column)));
}
