/// <summary>What is over the fighters: bars, the names of buffs, and numbers. Whatever comes next takes the place that covers the least of it.</summary>
internal sealed class Overhead
{
    /// <summary>The depth at which numbers and names float.</summary>
    internal const float Depth = -5;

    /// <summary>All numbers and words that float over the battle at the moment.</summary>
    internal readonly List<BattleInfoBase> Numbers = [];

    /// <summary>Numbers are gone at once, so covering one of them is better than covering a bar or a name.</summary>
    private const float SignWeight = 8;

    /// <summary>Where there may be room, as steps aside and up, the nearest first.</summary>
    private static readonly Vector2[] Ways =
        [.. from aside in Enumerable.Range(-10, 21) from up in Enumerable.Range(0, 7) orderby aside * aside + up * up select new Vector2(aside, up) * 0.15f];

    private readonly List<Rect> _signs = [];
    private readonly List<Rect> _numbers = [];

    /// <summary>Notes what is there at this moment, except the newcomer itself.</summary>
    internal void Look(Product newcomer)
    {
        _signs.Clear();
        _numbers.Clear();
        if (Partner.ManagerOrNone<UnitManager>() is { } units)
            foreach (var side in (ReadOnlySpan<Enum_Unit.SelfMask>)[Enum_Unit.SelfMask.Team1, Enum_Unit.SelfMask.Team2, Enum_Unit.SelfMask.Team3])
                foreach (var unit in units.GetUnitList((int)side))
                    if (unit.isAlive)
                        unit.view?.AddSigns(_signs, newcomer);
        foreach (var number in Numbers)
            if (number != newcomer)
                _numbers.Add(number.Room);
    }

    /// <summary>The way to the nearest place that covers nothing, or else the least.</summary>
    /// <param name="rise">How far the newcomer will rise. Numbers rise alike, so it counts for the others alone.</param>
    /// <param name="isAbove">Whether it has to stay above its unit.</param>
    internal Vector2 FindRoom(Rect place, float rise, bool isAbove = false)
    {
        var (best, least) = (Vector2.Zero, float.MaxValue);
        foreach (var way in Ways)
        {
            if (isAbove && way.x != 0)
                continue;
            var covered = CountCovered(place with { x = place.x + way.x, y = place.y + way.y }, rise);
            if (covered < least)
                (best, least) = (way, covered);
            if (covered == 0)
                break;
        }
        return best;
    }

    // Bars and names count for more.
    private float CountCovered(Rect place, float rise)
    {
        var way = place with { height = place.height + rise };
        var sum = 0f;
        foreach (var sign in _signs)
            sum += CountShared(way, sign) * SignWeight;
        foreach (var number in _numbers)
            sum += CountShared(place, number);
        return sum;
    }

    /// <summary>Where the camera sees something at the depth of numbers.</summary>
    internal static Rect Project(Vector3 corner, float width, float height)
    {
        if (Camera.Main?.Owner.Position is not { } eye || corner.z <= eye.z)
            return new(corner.x, corner.y, width, height);
        var share = (Depth - eye.z) / (corner.z - eye.z);
        return new(eye.x + (corner.x - eye.x) * share, eye.y + (corner.y - eye.y) * share, width * share, height * share);
    }

    private static float CountShared(Rect one, Rect other) =>
        Math.Max(0, Math.Min(one.Right, other.Right) - Math.Max(one.x, other.x)) * Math.Max(0, Math.Min(one.Top, other.Top) - Math.Max(one.y, other.y));
}
