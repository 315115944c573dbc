namespace tarn.home;

public partial class HomeCharacter
{
    private TileVO? _curTile;

    /// <summary>The column and row of its cell.</summary>
    public long x_SN, y_SN, z_SN;

    /// <summary>The last free cell before a drag.</summary>
    public TileVO? TempOldTile { get; set; }

    /// <summary>The cell it stands on.</summary>
    public TileVO? curTile
    {
        get => _curTile;
        set
        {
            if (_curTile is not null)
                _curTile.homeCharacter = null;
            _curTile = value;
            if (value is null)
                return;
            (x_SN, y_SN, RoomIdx) = (value.x, value.y, value.roomIdx);
            animePart?.Sort();
        }
    }

    public void SetRoom(int index)
    {
        RoomIdx = index;
        Enter(Home.GetRoom(index));
    }

    public void SetRoom(RoomVO room)
    {
        RoomIdx = room.index;
        Enter(room);
    }

    /// <summary>Puts the character somewhere in its room, into furniture if that stands everywhere; the crew goes behind the desk if there is one.</summary>
    public void ResetRandomTile()
    {
        var room = Home.GetRoom(RoomIdx);
        if (pro == enHomeProType.trainman && room.GetReception() is { } desk && desk.GetTrainManOpTileVoAry() is [{ } place, ..])
        {
            SetTile(place);
            workPart?.SetWork(desk);
            if (PlaceAt(desk) is { } spot && animePart?.model is { } model)
                model.LocalPosition = OffsetOf(spot);
        }
        else if ((Places.FarFromAll(RoomIdx) ?? room.GetRandomTile()) is { } tile)
            SetTile(tile);
    }

    public void SetTile(TileVO tile)
    {
        curTile = tile;
        view!.LocalPosition = new(tile.centerPosition.x, Home.characterDefaultHeight, tile.centerPosition.z);
    }

    public TileVO? GetTile(float x, float y) => Home.GetRoom(RoomIdx).floorMap.GetTileVOFromVector2(new(x, y));

    public Vector2 GetPos() => new(x_SN, y_SN);

    public void SetLocalPositionNoY(Vector3 pos) => view!.LocalPosition = pos with { y = view.LocalPosition.y };

    public float DistanceSq(HomeCharacter other) => Square(other.x_SN, other.y_SN);

    public float DistanceSq(TileVO tile) => Square(tile.x, tile.y);

    /// <summary>Whether the character can walk to a cell other than its own.</summary>
    public bool HasWay(TileVO? to)
    {
        if (to is null || _curTile is not { } from)
            return false;
        var search = new Pathfinder(this, Home.GetRoom(from.roomIdx).floorMap.vo, from, to);
        search.FindPath();
        return search.foundPath is { Count: > 0 };
    }

    /// <summary>Stops where it is.</summary>
    internal void Halt()
    {
        movePart?.Stop();
        stateMachine?.GotoState(enCharacterStates.idle, null, true);
    }

    /// <summary>Ends a gesture that it makes while it stands.</summary>
    internal void LowerHand()
    {
        if (IsIn(enCharacterStates.idle))
            animePart?.Play("dorm_stand", true);
    }

    /// <summary>How it can use a piece of furniture from its current cell, if it can.</summary>
    internal HomeFurnitureOpPosVO? PlaceAt(HomeFurniture? furniture)
    {
        if (furniture is null || _curTile is null)
            return null;
        return furniture.PlacesFor(this).TryGetValue(_curTile, out var place) ? place : null;
    }

    internal static Vector3 OffsetOf(HomeFurnitureOpPosVO place) => new((float)place.workOffsetX, (float)place.workOffsetY, (float)place.workOffsetZ);

    private void Enter(RoomVO room)
    {
        if (!string.IsNullOrEmpty(room.modelLayer))
            SetLayer(Math.Max(0, Layers.Number(room.modelLayer)));
        ResetAIPart();
        ResetRandomTile();
    }

    private float Square(long x, long y) => (x - x_SN) * (x - x_SN) + (y - y_SN) * (y - y_SN);
}
