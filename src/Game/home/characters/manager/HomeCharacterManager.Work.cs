namespace tarn.home;

public partial class HomeCharacterManager
{
    private const int SeatTag = 12600596;

    public void SetSitNum(int count) => passengerSitNum = count;

    public void ResetCurSitNun() => curPassengerSitNum = 0;

    public void AddOrReduceSitNum(HomeFurniture? furniture, bool add)
    {
        if (IsPassengerSeat(furniture))
            curPassengerSitNum += add ? 1 : -1;
    }

    /// <summary>Sends a character to one of the places at a piece of furniture, to use it for some seconds.</summary>
    public void StartOp(HomeCharacter? owner, string ufid, int opIndex, float time)
    {
        if (owner?.workPart is not { } work || PlaceOf(ufid, opIndex) is not ({ } piece, { } tile))
            return;
        var isSeen = owner.curTile is { } here && Home.cam?.IsPointInCamera(here.centerPosition) == true;
        if (work.curWork == piece && work.opTile == tile && work.opIndex == opIndex)
        {
            if (!isSeen)
                Jump(owner, tile);
            return;
        }
        owner.view?.SetActive(true);
        owner.Begin(() => Send(owner, tile, isSeen));
        work.SetOpData(piece, (float)Clock.Now, time, tile, opIndex);
    }

    /// <summary>Puts a character at a piece of furniture in the middle of its work.</summary>
    public void InitContinuousOp(HomeCharacter? owner, string ufid, int opIndex, float time)
    {
        if (owner is null || PlaceOf(ufid, opIndex) is not ({ } piece, { } tile))
            return;
        owner.view?.SetActive(true);
        owner.Begin();
        owner.curTile = tile;
        owner.workPart?.SetOpData(piece, (float)Clock.Now, time, tile, opIndex);
        owner.stateMachine?.ForceInitWorkState(piece);
        Put(owner, piece, tile);
        if (owner.PlaceAt(piece) is { } place)
        {
            owner.flipPart?.SetFlip(!place.horizontalFlip);
            owner.animePart?.Play(place.actionName, true);
        }
        AddOrReduceSitNum(piece, true);
    }

    public void StopOp(HomeCharacter owner)
    {
        if (!owner.IsIn(enCharacterStates.work))
            return;
        if (owner.curTile is { } here && !here.isEmpty(""))
        {
            if (FindFree(owner.RoomIdx) is { } free)
            {
                owner.tranPart?.SetWorldPos(free.centerPosition);
                owner.curTile = free;
            }
            else
                Hide(owner);
        }
        owner.ResetAIPart();
    }

    public void ChangeOpTime(HomeCharacter owner, float time) => owner.workPart?.SetOpTime(time);

    public void ChangeOpFurniture(int characterId, string ufid, int opIndex)
    {
        if (GetCharacterById(characterId) is not { workPart: { opTile: not null } work } character || Home.GetFurnitureByUfid(ufid) is null)
            return;
        character.view?.SetActive(true);
        if (PlaceOf(ufid, opIndex) is not ({ } piece, { } tile))
            return;
        if (character.IsIn(enCharacterStates.work))
            Reseat(character, piece, tile);
        else
        {
            character.movePart?.Stop();
            character.movePart?.MovePos(tile);
        }
        work.SetOpData(piece, work.opStartTime, work.opTime, tile, opIndex);
    }

    public void ChangeContinuousOp(int characterId, string newUfid, int newOpIndex)
    {
        if (GetCharacterById(characterId) is not { workPart: { opTile: not null } work } character || Home.GetFurnitureByUfid(newUfid) is not { } next)
            return;
        if (work.curWork?.skinCA?.tagList.Exists(tag => next.skinCA?.tagList.Exists(other => other.id.id == tag.id.id) == true) != true)
            return;
        character.view?.SetActive(true);
        if (PlaceOf(newUfid, newOpIndex) is not ({ } piece, { } tile))
            return;
        if (character.IsIn(enCharacterStates.work))
            Reseat(character, piece, tile);
        else
            Put(character, piece, tile);
        work.SetOpData(piece, work.opStartTime, work.opTime, tile, newOpIndex);
    }

    internal static bool IsPassengerSeat(HomeFurniture? furniture) =>
        furniture?.ca.defaultSkin.GetCA<HomeFurnitureSkinCA>()?.tagList.Exists(static tag => tag.id.id == SeatTag) == true;

    private (HomeFurniture?, TileVO?) PlaceOf(string ufid, int opIndex) =>
        Home.GetFurnitureByUfid(ufid) is { } piece && piece.GetOpTileVoAry() is var tiles && (uint)opIndex < (uint)tiles.Length ? (piece, tiles[opIndex]) : default;

    // Out of the camera's view, the character is moved there at once.
    internal static void Send(HomeCharacter owner, TileVO tile, bool isSeen)
    {
        if (isSeen && owner.HasWay(tile))
        {
            owner.movePart?.Stop();
            owner.movePart?.MovePos(tile);
        }
        else
            Jump(owner, tile);
    }

    private static void Jump(HomeCharacter owner, TileVO tile)
    {
        owner.movePart?.Stop();
        owner.curTile = tile;
    }

    private static void Put(HomeCharacter character, HomeFurniture piece, TileVO tile)
    {
        character.tranPart?.SetWorldPos(tile.centerPosition);
        character.curTile = tile;
        if (character.animePart?.model is { } model && character.PlaceAt(piece) is { } place)
            model.LocalPosition = HomeCharacter.OffsetOf(place);
    }

    private void Reseat(HomeCharacter character, HomeFurniture piece, TileVO tile)
    {
        Put(character, piece, tile);
        character.stateMachine?.ForceInitWorkState(piece);
        AddOrReduceSitNum(piece, true);
    }

    private TileVO? FindFree(int room) => Home.rooms!
        .OrderBy(candidate => candidate.index != room)
        .SelectMany(static candidate => candidate.floorMap.vo.grid.Cast<TileVO>())
        .FirstOrDefault(static tile => tile.isEmpty(""));
}
