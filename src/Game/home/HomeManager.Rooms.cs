namespace tarn.home;

public partial class HomeManager
{
    /// <summary>Rebuilds all rooms; the last coach is at x = 0.</summary>
    public void RefreshData(int[] roomId, string[] data)
    {
        foreach (var room in rooms ?? [])
            room?.Destroy();
        Creatures.ClearInfo();
        rooms = new RoomVO[data.Length];
        var x = 0f;
        for (var (index, view) = (data.Length - 1, 0); index >= 0; index--, view++)
        {
            var room = rooms[index] = new RoomVO { coachLen = data.Length };
            room.SetHomeManager();
            room.Init(index, view, roomId[index], new(x, 0, 0), true);
            room.InitView(null);
            room.LoadBuilds(data[index]);
            x += room.GetSize() + cabinConnectWidth;
        }
    }

    /// <summary>Builds one room that is shown alone.</summary>
    public void LoadRoom(int roomId, string data, int layer)
    {
        Start();
        foreach (var old in rooms ?? [])
            old?.Destroy();
        if (rooms is not { Length: > 0 })
            rooms = new RoomVO[1];
        var room = rooms[0] ??= new RoomVO();
        room.coachLen = 1;
        room.SetHomeManager();
        room.Init(0, 1, roomId, Vector3.Zero, true);
        room.InitView(null);
        room.layer = layer;
        room.LoadBuilds(data);
        SetLayer(room, layer);
    }

    public void SetLayer(RoomVO room, int layer)
    {
        var all = new List<SceneObject>();
        Plume.Extension.FindChild(room.model!, all);
        all.ForEach(thing => thing.Layer = layer);
    }

    public void InitView(int roomID) => GetRoom(roomID).InitView(null);

    public RoomVO GetRoom(int roomID)
    {
        if (roomID >= 0 && roomID < rooms!.Length)
            return rooms[roomID];
        Log.Error($"GetRoom RoomIdx OutOfRange roomId : {roomID}  roomLength : {rooms!.Length}");
        return rooms[Math.Clamp(roomID, 0, rooms.Length - 1)];
    }

    public RoomVO GetCurRoom() => rooms![camRoom];

    /// <summary>The coach in front of the camera.</summary>
    public int GetCamRoomIndex()
    {
        var x = cam?.Owner.Position.x ?? 0;
        for (var index = (rooms?.Length ?? 0) - 1; index >= 0; index--)
        {
            x -= StepOf(index);
            if (x <= 0)
                return index;
        }
        return 0;
    }

    public float GetTotalRoomSize() => Enumerable.Range(0, rooms?.Length ?? 0).Sum(StepOf);

    public Vector3 GetLocalPostion(float x, float y, MapType mapType) =>
        mapType == MapType.floor ? new(CellX * x, 0, -CellZ * y) : new(CellX * x, CellY * y, 0);

    public Vector3 GetPostion(float x, float y, MapType mapType, int index)
    {
        var place = GetLocalPostion(x, y, mapType);
        return mapType == MapType.wall ? place : place + new Vector3(CellX * (rooms![index].ca.CoachX + CabinConnectWidthCell) * index, 0, 0);
    }

    public void SetCamera(HomeCamera camera) => cam = camera;

    public HomeFurniture? GetFurnitureByUfid(string ufid) => (rooms ?? []).Select(room => room.GetFurniture(ufid)).FirstOrDefault(found => found is not null);

    /// <summary>All of a kind in the first room that has any, or none.</summary>
    public List<HomeFurniture>? GetFurnitureByCaId(int caId) => (rooms ?? []).Select(room => room.GetFurnitureByCaId(caId)).FirstOrDefault(found => found.Count > 0);

    public HomeFurniture? FindFurnitureByView(SceneObject view) => rooms![lockRoomIndex].FindFurnitureByView(view);

    /// <summary>Converts a world position into canvas coordinates.</summary>
    public Vector2 GetUIPosition(Vector3 pos)
    {
        if (cam?.homeCamera is not { } camera || UI.uiCanvas is not { Rect: { } rect } canvas)
            return default;
        var screen = camera.WorldToScreen(pos);
        return canvas.GetAbove<Canvas>()?.ToLocal(rect, new(Math.Clamp(screen.x, 0, Screen.Width), screen.y)) ?? default;
    }

    /// <summary>The upper edge of what people say between two x coordinates of the screen's layout, or the given height if that is larger.</summary>
    public float GetTalkTop(float left, float right, float least)
    {
        foreach (var paper in TalkPart.Shown)
        {
            var (min, max) = (GetUIPosition(paper.Min), GetUIPosition(paper.Max));
            if (min.x < right && max.x > left)
                least = MathF.Max(least, max.y);
        }
        return least;
    }

    public TileVO? GetRandomWalkTile(int roomIndex) =>
        PickRandom(GetRoom(roomIndex).floorMap.vo.grid.Cast<TileVO>().Where(static tile => tile.isEmpty("")).ToList());

    public HomeFurniture? GetRandomToOpFurniture(HomeCharacter character) => PickRandom(GetRoom(character.curTile!.roomIdx).floorFurniture
        .FindAll(furniture => furniture.PosZ == 0 && Places.CanUse(character, furniture)));

    private float StepOf(int room) => (rooms![room].ca.CoachX + Config.CabinConnectWidthCell) * (float)Config.CellX;

    private static T? PickRandom<T>(List<T> all) where T : class => all.Count > 0 ? all[KX.Basic.Random.Range(0, all.Count)] : null;
}
