namespace tarn.home;

public partial class HomeCharacterManager
{
    public HomeCharacter? GetCharacterById(int id) =>
        _performRoles.Values.Concat(_roles.Values).Concat(_specialRoles.Values).FirstOrDefault(character => character.ca.id == id);

    public HomeCharacter? GetPassenger(string uid) => _passengers.TryGetValue(uid, out var found) ? found : null;

    public int GetRoleCountByRoomIdx(int roomIdx) => _roles.Values.Concat(_specialRoles.Values).Count(character => character.RoomIdx == roomIdx);

    /// <summary>The nearest character in a cell's room that has all tags to check and none to filter out.</summary>
    public HomeCharacter? GetCloseRole(TileVO? origin, List<HomeCharacter>? except, List<string>? checkTags, List<string>? filterTags)
    {
        if (origin is null)
            return null;
        return _roles.Values.Where(Fits).MinBy(character => Math.Abs(character.curTile!.x - origin.x) + Math.Abs(character.curTile.y - origin.y));

        bool Fits(HomeCharacter character) =>
            !_hiddenRoles.Contains(character) && except?.Contains(character) != true && !character.IsIn(enCharacterStates.pick)
            && character.RoomIdx == origin.roomIdx && character.curTile is { } tile && tile != origin && character.tagPart is { } tags
            && checkTags?.TrueForAll(tags.IsHaveTag) != false && filterTags?.Exists(tags.IsHaveTag) != true;
    }

    /// <summary>A character whose flag has a count; −1 stands for any count but 0.</summary>
    public HomeCharacter? GetRoleByFlag(string flag, int count, HomeCharacter? except, HomeCharacter? source, enOrderRole orderType)
    {
        if (source is null)
            return null;
        var fitting = _roles.Values.Where(character => character != except && !character.IsIn(enCharacterStates.pick)
            && (count == -1 ? character.GetFlag(flag) != 0 : character.GetFlag(flag) == count));
        if (orderType == enOrderRole.closest)
            return fitting.MinBy(source.DistanceSq);
        if (orderType != enOrderRole.normal)
            Log.Error($"未知的类型:{orderType}");
        return fitting.FirstOrDefault();
    }
}
