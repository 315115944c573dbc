namespace tarn.home;

public partial class HomeManager
{
    private const int PictureCoach = 81200030;
    private const int offXY = 10000;
    private const float MostTurn = 30;

    private Camera? tempCamera;
    private Texture? rt;
    private RoomVO? tempRoom;

    /// <summary>A picture of a room, taken from straight before its wall.</summary>
    public Texture GetThumbnailByRoomIdx(int idx, int screenshotX, int screenshotY, float camOffsetX, float camOffsetY, int thumbnailX, int thumbnailY) =>
        TakeRoom(rooms![idx], screenshotX, screenshotY, camOffsetX, camOffsetY, thumbnailX, thumbnailY);

    public Texture GetCurRoomThumbnail(int screenshotX, int screenshotY, float camOffsetX, float camOffsetY, int thumbnailX, int thumbnailY) =>
        GetThumbnailByRoomIdx(GetCamRoomIndex(), screenshotX, screenshotY, camOffsetX, camOffsetY, thumbnailX, thumbnailY);

    /// <summary>A picture of what the camera sees now.</summary>
    public Texture GetCurRoomThumbnailSameRoomCam(int screenshotX, int screenshotY, float camOffsetX, float camOffsetY, int thumbnailX, int thumbnailY)
    {
        var thing = cam!.Owner;
        return GetThumbnail(thing.Position + new Vector3(camOffsetX, camOffsetY, 0), thing.Rotation, screenshotX, screenshotY, thumbnailX, thumbnailY);
    }

    /// <summary>A picture of a layout that is furnished nowhere.</summary>
    public Texture GetThumbnailByRoomJson(string json, int screenshotX, int screenshotY, float camOffsetX, float camOffsetY, int thumbnailX, int thumbnailY)
    {
        if (tempRoom is null)
        {
            tempRoom = new RoomVO { coachLen = rooms![1].coachLen };
            tempRoom.SetHomeManager();
            tempRoom.Init(1, tempRoom.coachLen - 2, PictureCoach, Vector3.Zero, true);
            tempRoom.InitView(null);
            tempRoom.model!.Position = new(offXY, offXY, 0);
        }
        tempRoom.LoadBuilds(json);
        var picture = TakeRoom(tempRoom, screenshotX, screenshotY, camOffsetX, camOffsetY, thumbnailX, thumbnailY);
        tempRoom.CleanRoom();
        return picture;
    }

    /// <summary>Shows a coach live through a camera that the player can turn a little.</summary>
    public Texture CameraViewCoach(Vector3 camPos)
    {
        var camera = SecondCamera(isCopied: !Alive(tempCamera));
        camera.Owner.Position = camPos;
        var turn = camera.Owner.GetOrAdd<TempCameraRotate>();
        turn.ResetRotate();
        turn.Enabled = true;
        turn.LimitRotate(-MostTurn, MostTurn);
        camera.Target = Picture();
        camera.Enabled = true;
        return camera.Target;
    }

    public void EndCameraViewCoach()
    {
        if (!Alive(tempCamera))
            return;
        tempCamera.Enabled = false;
        tempCamera.Target = null;
        if (tempCamera.Get<TempCameraRotate>() is { } turn)
            turn.Enabled = false;
    }

    private Texture TakeRoom(RoomVO room, int width, int height, float x, float y, int smallWidth, int smallHeight)
    {
        // What the home's camera doesn't see hasn't been loaded.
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
        var whole = Picture();
        camera.DrawNow(whole);
        var shot = Photo.Cut(whole, screenshotX, screenshotY);
        return thumbnailY <= 0 ? shot : Photo.Shrink(shot, thumbnailX, thumbnailY);
    }

    private Texture Picture() => Alive(rt) ? rt : rt = new Texture(Screen.Width, Screen.Height, name: "Room") { IsTarget = true };

    private Camera SecondCamera(bool isCopied)
    {
        if (!Alive(tempCamera))
            tempCamera = new SceneObject("tempCamera").Add<Camera>();
        tempCamera.Enabled = false;
        tempCamera.Target = null;
        if (isCopied && cam?.homeCamera is { } from)
        {
            (tempCamera.Clear, tempCamera.Background, tempCamera.LayerMask) = (from.Clear, from.Background, from.LayerMask);
            (tempCamera.IsOrthographic, tempCamera.FieldOfView, tempCamera.OrthographicSize) = (from.IsOrthographic, from.FieldOfView, from.OrthographicSize);
            (tempCamera.Far, tempCamera.CatchesPointer) = (from.Far, false);
        }
        return tempCamera;
    }
}
