namespace tarn.home;

public partial class HomeManager
{
    private HomeFurniture? _selectFurniture;
    private HomeFurniture? _moveFurniture;
    private HomeCharacter? _moveCharacter;
    private (int x, int y) _lastSelectFurniturePos, _lastSelectCharacterPos;

    /// <summary>The last cell to which a piece was dragged: nothing changes until the pointer reaches another one. Null at first.</summary>
    private (HomeFurniture piece, int x, int y)? _dragCell;

    /// <summary>The dragged pieces, through which the pointer passes until the drag ends.</summary>
    private readonly HashSet<HomeFurniture> _lifted = [];

    /// <summary>Whether the dragged piece stands on the floor, and not on the wall.</summary>
    public bool isFloor;

    /// <summary>The positions of the dragged piece, the dragged character and the pointer when the drag began.</summary>
    public Vector3 LastFurniturePos, LastCharacterPos, recordMouseDownFurPos;

    /// <summary>The pointer's height in the world when the drag began; 0 until it is measured.</summary>
    public float LastMousePositionY;

    /// <summary>Pieces that the pointer has left since the last frame.</summary>
    public List<HomeFurniture> exitFurnitureLst = [];

    public Vector3 LastFurnitureScreenPos { get; set; }

    public Vector3 LastCharacterScreenPos { get; set; }

    /// <summary>The piece that the screen's buttons act on.</summary>
    public HomeFurniture? selectFurniture
    {
        get => _selectFurniture;
        set
        {
            _selectFurniture = value;
            if (value is not { ca.IsOnFloor: false })
                BackFloorGridSta(value is not null);
            if (value is not { ca.IsOnFloor: true })
                BackWallGridSta(value is not null);
        }
    }

    /// <summary>The piece that the pointer holds.</summary>
    public HomeFurniture? moveFurniture
    {
        get => _moveFurniture;
        set
        {
            ReleaseMoveFurniture();
            _moveFurniture = value;
            if (value is null)
                return;
            // Unset, so that even a piece that is put back at once moves to the end of the room's list.
            _dragCell = null;
            _lastSelectFurniturePos = (value.PosX, value.PosY);
            isFloor = value.ca.IsOnFloor;
            if (isFloor)
            {
                ShowFloorGrid();
                HideWallGrid();
            }
            else
            {
                ShowWallGrid();
                HideFloorGrid();
            }
            selectFurniture = value;
        }
    }

    /// <summary>The character that the pointer holds.</summary>
    public HomeCharacter? moveCharacter
    {
        get => _moveCharacter;
        set
        {
            _moveCharacter = value;
            if (value?.curTile is { } tile)
                _lastSelectCharacterPos = (tile.x, tile.y);
        }
    }

    public void ReleaseSelectFurniture()
    {
        _selectFurniture = null;
        BackFloorGridSta(false);
        BackWallGridSta(false);
        HideAll();
    }

    /// <summary>Lets go of the dragged piece where it is. It can be touched again, also if it has left its pile meanwhile.</summary>
    public void ReleaseMoveFurniture()
    {
        _moveFurniture?.ReleaseFurniture(onlyRelease: true);
        _moveFurniture = null;
        foreach (var piece in _lifted)
            piece.ShowCollider(false);
        _lifted.Clear();
    }

    /// <summary>Lets the pointer through a dragged piece and its pile, to the pieces under them.</summary>
    internal void Lift(HomeFurniture piece)
    {
        piece.HideCollider(true);
        _lifted.UnionWith([piece, .. piece.furGroup]);
    }

    /// <summary>Clears the references to a piece that has been removed from the rooms.</summary>
    internal void Forget(HomeFurniture piece)
    {
        _lifted.Remove(piece);
        if (_moveFurniture == piece)
            ReleaseMoveFurniture();
        else if (_moveFurniture?.tempPileUpFur == piece)
            _moveFurniture.ReleaseFurniture(onlyRelease: true);
        if (_selectFurniture == piece)
            _selectFurniture = null;
    }

    /// <summary>Moves a character by whole cells.</summary>
    public void SetCharacterPosOffset(HomeCharacter character, Vector3 offset, float originY) =>
        rooms![character.RoomIdx].SetCharacter(
            _lastSelectCharacterPos.x + (int)(offset.x / CellX), _lastSelectCharacterPos.y - (int)((offset.y - originY) / YChangeZ), character);

    /// <summary>Moves a piece and its pile by whole cells; up is back on the floor and up on the wall.</summary>
    public void SetFurniturePosOffset(HomeFurniture furniture, Vector3 offset)
    {
        var x = _lastSelectFurniturePos.x + (int)(offset.x / CellX);
        var y = furniture.ca.IsOnFloor
            ? _lastSelectFurniturePos.y - (int)(offset.y / yChangeZFurniture / CellZ)
            : _lastSelectFurniturePos.y + (int)(offset.y / CellY);
        if ((furniture, x, y) == _dragCell)
            return;
        _dragCell = (furniture, x, y);
        rooms![lockRoomIndex].SetFurniture(x, y, furniture, true);
        RefreshTiles(lockRoomIndex, true);
    }

    /// <summary>Measures where a piece and the pressed place are, as the camera sees them now.</summary>
    internal void MeasureDrag(HomeFurniture piece)
    {
        var (camera, press) = (cam!.homeCamera!, PointerEvents.Pointer.PressPosition);
        LastFurniturePos = piece.container!.Position;
        LastMousePositionY = 0;
        LastFurnitureScreenPos = camera.WorldToScreen(LastFurniturePos);
        recordMouseDownFurPos = camera.ScreenToWorld(new(press.x, press.y, LastFurnitureScreenPos.z));
    }

    /// <summary>The world position under the pointer, at a distance from the camera.</summary>
    internal Vector3 UnderPointer(float depth) => cam!.homeCamera!.ScreenToWorld(new(Input.Pointer.x, Input.Pointer.y, depth));
}
