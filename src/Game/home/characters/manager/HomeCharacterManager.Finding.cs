namespace tarn.home;

public partial class HomeCharacterManager
{
    public HomeCharacter? GetCharacterById(int id) => _performRoles.Values.Concat(_roles.Values).Concat(_spRoles.Values).FirstOrDefault(one => one.ca.id == id);

    public HomeCharacter? GetPassenger(string uid) => _passengers.TryGetValue(uid, out var found) ? found : null;

    public int GetRoleCountByRoomIdx(int roomIdx) => _roles.Values.Concat(_spRoles.Values).Count(one => one.RoomIdx == roomIdx);

    /// <summary>The nearest character in a cell's room that has all tags to check and none to filter out.</summary>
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

    /// <summary>A character whose flag has a count; −1 stands for any count but 0.</summary>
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
}
