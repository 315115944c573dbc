namespace tarn.home;

public partial class HomeCamera
{
    /// <summary>Furniture through which a touch reaches the floor.</summary>
    public List<int> floorFurList = [81300148, 81300169, 81300181, 81300001, 81300218, 81300042];

    /// <summary>Whether there is a panel or a button at a screen position.</summary>
    public bool IsPointerOverSceneObject(Vector2 screenPoint) => PointerEvents.At(screenPoint) is not null;

    /// <summary>The free floor cell at a screen position, if there is one.</summary>
    public TileVO? GetPointTileVo(Vector2 screenPoint)
    {
        if (homeCamera is not { } camera)
            return null;
        var hits = new List<SceneObject>();
        PointerEvents.FindAll(screenPoint, hits);
        foreach (var hit in hits)
        {
            if (hit.Get<TouchHandler>()?.data is not HomeFurniture floor || !floor.IsFloor && !floorFurList.Contains(floor.ca.id))
                continue;
            var home = Partner.Manager<HomeManager>();
            var room = home.GetCurRoom();
            if (camera.ScreenToPlane(screenPoint, room.model!.Position, Vector3.Up) is not { } point)
                return null;
            var column = (int)MathF.Floor((point.x - room.model.Position.x) / home.CellX);
            var row = (int)MathF.Floor(MathF.Abs(point.z) / home.CellZ);
            return room.floorMap.GetTileVO(column, row) is { } tile && tile.isEmpty("") ? tile : null;
        }
        return null;
    }

    public bool IsPointInCamera(Vector3 worldPoint) => Sees(homeCamera, worldPoint);

    internal static bool Sees(Camera? camera, Vector3 point)
    {
        if (!Alive(camera))
            return false;
        var place = Viewport(camera, point);
        return place.x > 0 && place.x < 1 && place.y > 0 && place.y < 1 && place.z >= camera.Near && place.z <= camera.Far;
    }

    /// <summary>Viewport coordinates: 0 to 1 from the lower left corner, and the distance.</summary>
    internal static Vector3 Viewport(Camera camera, Vector3 point)
    {
        var (screen, view) = (camera.WorldToScreen(point), camera.PixelView);
        return new((screen.x - view.x) / view.width, (screen.y - view.y) / view.height, screen.z);
    }
}
