using tarn.home;

/// <summary>The root of the scene with the rooms. Turns pointer input into drags.</summary>
public class HomeEntrance : SceneBase
{
    /// <summary>The rooms, and what lies outside their windows.</summary>
    public SceneObject? home, outScene;

    public HomeManager homeManager = null!;
    public HomeSceneManager homeSceneManager = null!;
    public LuaManager luaManager = null!;
    public HomeCreatureManager homeCreatureManager = null!;

    /// <summary>The dragged piece's position that scripts know.</summary>
    private Vector3 _lastPos;

    public override void SceneAwake() => sceneName = "Home";

    public override void Init()
    {
        base.Init();
        _defaultPanel = "UI/MainUI/MainUI";
        homeManager = Partner.Manager<HomeManager>();
        homeManager.homeTran = home;
        homeManager.Start();
        homeManager.cam = Camera.Main?.Get<HomeCamera>();
        homeSceneManager = Partner.Manager<HomeSceneManager>();
        homeSceneManager.sceneTran = outScene;
        homeSceneManager.Start();
        luaManager = Partner.Manager<LuaManager>();
        homeManager.homeMode = HomeMode.None;
        homeCreatureManager = Partner.Manager<HomeCreatureManager>();
        homeCreatureManager.Start();
    }

    protected override void OnFrame()
    {
        homeCreatureManager.Update();
        if (!Alive(homeManager.cam))
            return;
        // A release also ends a drag while the camera moves, or the piece would stick to the pointer.
        if (Input.ButtonReleased())
            EndDrags();
        if (homeManager.isTween)
            return;
        if (homeManager.cam.isDrag)
            NotifyRoomChange();
        ClearLeftPieces();
        if (homeManager.moveCharacter is { } character && Input.ButtonHeld())
            Drag(character);
        homeManager.FindFocusView();
        if (homeManager is { homeMode: HomeMode.DesignMode, moveFurniture: { } piece } && Input.ButtonHeld())
            Drag(piece);
    }

    private void NotifyRoomChange()
    {
        var room = homeManager.GetCamRoomIndex();
        if (room == homeManager.camRoom)
            return;
        homeManager.camRoom = room;
        luaManager.HomeRoomIndex?.Invoke(room);
    }

    private void EndDrags()
    {
        homeManager.moveFurniture?.ReleaseFurniture(false);
        homeManager.cam!.locks.Set(this, false);
        homeManager.ReleaseMoveFurniture();
        homeManager.moveCharacter = null;
        _lastPos = Vector3.Zero;
    }

    private void ClearLeftPieces()
    {
        if (homeManager.moveFurniture is { tempPileUpFur: { } under } piece && homeManager.exitFurnitureLst.Contains(under))
            piece.ReleaseFurniture(onlyRelease: true);
        homeManager.exitFurnitureLst.Clear();
    }

    private void Drag(HomeCharacter character)
    {
        var offset = DragOffset(homeManager.LastCharacterScreenPos.z, homeManager.LastCharacterPos);
        homeManager.SetCharacterPosOffset(character, offset, homeManager.LastMousePositionY);
    }

    private void Drag(HomeFurniture piece)
    {
        var place = piece.container!.Position;
        if (place != _lastPos)
        {
            _lastPos = place;
            luaManager.FurnitureClick?.Invoke(homeManager.GetUIPosition(place), piece.ca.type.id, piece.ufid);
        }
        var offset = DragOffset(homeManager.LastFurnitureScreenPos.z, homeManager.recordMouseDownFurPos);
        var from = (piece.PosX, piece.PosY);
        homeManager.SetFurniturePosOffset(piece, offset);
        if (from != (piece.PosX, piece.PosY))
            homeManager.Lift(piece);
    }

    private Vector3 DragOffset(float depth, Vector3 from)
    {
        homeManager.cam!.locks.Set(this, true);
        var point = homeManager.UnderPointer(depth);
        if (homeManager.LastMousePositionY < 0.01f)
            homeManager.LastMousePositionY = point.y;
        return point - from;
    }
}
