namespace tarn.home;

public partial class HomeFurniture
{
    private const int Captain = 70000067;
    private const int OtherCaptain = 70000063;

    /// <summary>The guests who use it, and the members of the crew.</summary>
    public List<HomeCharacter> user = [], trainman = [];

    public Queue<HomeCharacter> orderQueue = new(), takeOrderQueue = new(), takePhotoQueue = new();

    /// <summary>Whether a guest is using it at the moment.</summary>
    public bool IsUsing => user.Exists(guest => guest.stateMachine?.curState?.staType == enCharacterStates.work);

    internal static bool IsCaptain(int id) => id is Captain or OtherCaptain;

    public bool AddUser(HomeCharacter character)
    {
        if (ListOf(character).Contains(character))
            return false;
        ListOf(character).Add(character);
        return true;
    }

    public void RemoveUser(HomeCharacter character) => ListOf(character).Remove(character);

    public bool CanAddUser(HomeCharacter character)
    {
        if (ca.lockAutoInterative)
            return character.workPart?.opUfId == ufid;
        if (ca.captainUse && !IsCaptain(character.ca.id))
            return false;
        // The seat that the character has chosen may be taken when it arrives.
        if (Places.IsTaken(character, this))
            return false;
        return ListOf(character).Contains(character) || !CheckFull(character.pro == enHomeProType.trainman);
    }

    public bool CheckFull(bool isTrainman) => isTrainman ? CheckTrainmanFull() : CheckUserFull();

    public bool CheckUserFull() => skinCA is not null && user.Count >= skinCA.opPosList.Count;

    public bool CheckTrainmanFull() => skinCA is not null && trainman.Count >= skinCA.trainManOpPosList.Count;

    public bool CheckInteractive(HomeCharacter homeCharacter) =>
        ca.lockInterativeList.Count == 0 || ca.lockInterativeList.Exists(entry => entry.id.id == homeCharacter.ca.id);

    /// <summary>Where guests stand to use it.</summary>
    public TileVO[] GetOpTileVoAry() => [.. TilesOf(skinCA?.opPosList).OfType<TileVO>()];

    /// <summary>Where the crew stands, one entry for each place; none for a place outside the room.</summary>
    public TileVO?[] GetTrainManOpTileVoAry() => [.. TilesOf(skinCA?.trainManOpPosList)];

    public OrderedDictionary<TileVO, HomeFurnitureOpPosVO> GetOpTileVoAndActionDic() => PlacesOf(skinCA?.opPosList);

    public OrderedDictionary<TileVO, HomeFurnitureOpPosVO> GetTrainManOpTileVoAndActionDic() => PlacesOf(skinCA?.trainManOpPosList);

    public TileVO?[] GetQueueLineTileVoArry(bool isNext) => [.. TilesOf(isNext ? skinCA?.nextQueueLinePos : skinCA?.queueLinePos)];

    /// <summary>Whether no other furniture stands on one of its places.</summary>
    public bool IsOpen(TileVO place) => !place.homeFurniture.Exists(other => other != this && other.ca.hasCollision);

    /// <summary>The first place with no character on it or on the way there, or none.</summary>
    public TileVO? GetRangeEmptyTile(bool isTrainman, RoomVO? roomVO)
    {
        var map = MapsOf(roomVO).Own;
        foreach (var place in (isTrainman ? skinCA?.trainManOpPosList : skinCA?.opPosList) ?? [])
            if (map.GetTileVO(PosX + place.offsetX, PosY + place.offsetY) is { isTarget: false, homeCharacter: null } tile)
                return tile;
        return null;
    }

    /// <summary>The first free place that a character can walk to, or none.</summary>
    public TileVO? GetCanReachToOpTile(HomeCharacter character) => Places.FreeFor(character, this).FirstOrDefault(character.HasWay);

    /// <summary>Where a character stands to use it, and how.</summary>
    internal OrderedDictionary<TileVO, HomeFurnitureOpPosVO> PlacesFor(HomeCharacter character) =>
        character.pro == enHomeProType.trainman ? GetTrainManOpTileVoAndActionDic() : GetOpTileVoAndActionDic();

    private List<HomeCharacter> ListOf(HomeCharacter character) => character.pro == enHomeProType.trainman ? trainman : user;

    private IEnumerable<TileVO?> TilesOf(List<HomeFurnitureOpPosVO>? places)
    {
        var floor = HomeManager.GetRoom(roomIdx).floorMap;
        return (places ?? []).Select(place => floor.GetTileVO(PosX + place.offsetX, PosY + place.offsetY));
    }

    // The first place on a cell counts.
    private OrderedDictionary<TileVO, HomeFurnitureOpPosVO> PlacesOf(List<HomeFurnitureOpPosVO>? places)
    {
        var found = new OrderedDictionary<TileVO, HomeFurnitureOpPosVO>();
        foreach (var (tile, place) in TilesOf(places).Zip(places ?? []))
            if (tile is not null)
                found.TryAdd(tile, place);
        return found;
    }
}
