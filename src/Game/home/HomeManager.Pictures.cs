namespace tarn.home;

public partial class HomeManager
{
    private const int PictureCoach = 81200030;
    private const int OutOfView = 10000;
    private const float MostTurn = 30;

    private Camera? _tempCamera;
    private Texture? _renderTexture;
    private RoomVO? _tempRoom;

    /// <summary>A thumbnail of a room, with the camera at a right angle to its wall.</summary>
    public Texture GetThumbnailByRoomIdx(int roomIdx, int screenshotX, int screenshotY, float camOffsetX, float camOffsetY, int thumbnailX, int thumbnailY) =>
        TakeRoom(rooms![roomIdx], screenshotX, screenshotY, camOffsetX, camOffsetY, thumbnailX, thumbnailY);

    public Texture GetCurRoomThumbnail(int screenshotX, int screenshotY, float camOffsetX, float camOffsetY, int thumbnailX, int thumbnailY) =>
        GetThumbnailByRoomIdx(GetCamRoomIndex(), screenshotX, screenshotY, camOffsetX, camOffsetY, thumbnailX, thumbnailY);

    /// <summary>A thumbnail of the camera's current view.</summary>
    public Texture GetCurRoomThumbnailSameRoomCam(int screenshotX, int screenshotY, float camOffsetX, float camOffsetY, int thumbnailX, int thumbnailY)
    {
        var thing = cam!.Owner;
        return GetThumbnail(thing.Position + new Vector3(camOffsetX, camOffsetY, 0), thing.Rotation, screenshotX, screenshotY, thumbnailX, thumbnailY);
    }

    /// <summary>A thumbnail of a layout that no room has.</summary>
    public Texture GetThumbnailByRoomJson(string json, int screenshotX, int screenshotY, float camOffsetX, float camOffsetY, int thumbnailX, int thumbnailY)
    {
        if (_tempRoom is null)
        {
            _tempRoom = new RoomVO { coachLen = rooms![1].coachLen };
            _tempRoom.SetHomeManager();
            _tempRoom.Init(1, _tempRoom.coachLen - 2, PictureCoach, Vector3.Zero, true);
            _tempRoom.InitView(null);
            _tempRoom.model!.Position = new(OutOfView, OutOfView, 0);
        }
        _tempRoom.LoadBuilds(json);
        _tempRoom.ResetPileUpFurnitureShow();
        var picture = TakeRoom(_tempRoom, screenshotX, screenshotY, camOffsetX, camOffsetY, thumbnailX, thumbnailY);
        _tempRoom.CleanRoom();
        return picture;
    }

    /// <summary>Renders a coach live through a second camera, which the player can turn a little.</summary>
    public Texture CameraViewCoach(Vector3 camPos)
    {
        var camera = SecondCamera(isCopied: !Alive(_tempCamera));
        camera.Owner.Position = camPos;
        var turn = camera.Owner.GetOrAdd<TempCameraRotate>();
        turn.ResetRotate();
        turn.Enabled = true;
        turn.LimitRotate(-MostTurn, MostTurn);
        camera.Target = Picture(Screen.Width);
        camera.Enabled = true;
        return camera.Target;
    }

    public void EndCameraViewCoach()
    {
        if (!Alive(_tempCamera))
            return;
        _tempCamera.Enabled = false;
        _tempCamera.Target = null;
        if (_tempCamera.Get<TempCameraRotate>() is { } turn)
            turn.Enabled = false;
    }

    private Texture TakeRoom(RoomVO room, int width, int height, float x, float y, int smallWidth, int smallHeight)
    {
        // Pieces that the home's camera doesn't see aren't loaded yet.
        foreach (var piece in room.wallFurniture.Concat(room.floorFurniture).Concat(room.lstDoorAndBay))
            if (piece.skinCA is { } skin)
                piece.viewPart.Load(skin);
        var wall = room.wallFur!.view!.Position;
        return GetThumbnail(new(wall.x + x, wall.y + y, (float)Config.HomeDesignCameraZ), Quaternion.Identity, width, height, smallWidth, smallHeight);
    }

    private Texture GetThumbnail(Vector3 camPos, Quaternion rotation, int screenshotX, int screenshotY, int thumbnailX, int thumbnailY)
    {
        var camera = SecondCamera(isCopied: true);
        (camera.Owner.Position, camera.Owner.Rotation) = (camPos, rotation);
        if (camera.Get<TempCameraRotate>() is { } turn)
            turn.Enabled = false;
        // In a narrow window, a room extends past the screen.
        var whole = Picture(Math.Max(Screen.Width, screenshotX));
        camera.DrawNow(whole);
        var shot = Photo.Cut(whole, screenshotX, screenshotY);
        return thumbnailY <= 0 ? shot : Photo.Shrink(shot, thumbnailX, thumbnailY);
    }

    private Texture Picture(int width) => Alive(_renderTexture) && (_renderTexture.Width, _renderTexture.Height) == (width, Screen.Height)
        ? _renderTexture
        : _renderTexture = new Texture(width, Screen.Height, name: "Room") { IsTarget = true };

    private Camera SecondCamera(bool isCopied)
    {
        if (!Alive(_tempCamera))
            _tempCamera = new SceneObject("tempCamera").Add<Camera>();
        _tempCamera.Enabled = false;
        _tempCamera.Target = null;
        if (isCopied && cam?.homeCamera is { } from)
        {
            (_tempCamera.Clear, _tempCamera.Background, _tempCamera.LayerMask) = (from.Clear, from.Background, from.LayerMask);
            (_tempCamera.IsOrthographic, _tempCamera.FieldOfView, _tempCamera.OrthographicSize) = (from.IsOrthographic, from.FieldOfView, from.OrthographicSize);
            (_tempCamera.Far, _tempCamera.CatchesPointer) = (from.Far, false);
        }
        return _tempCamera;
    }
}
