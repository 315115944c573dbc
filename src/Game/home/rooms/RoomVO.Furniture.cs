namespace tarn.home;

public partial class RoomVO
{
    /// <summary>The layout that was read last.</summary>
    public Dictionary<string, List<Dictionary<string, string>>> _furniturePos = [];

    public List<HomeFurniture> floorFurniture = [], wallFurniture = [], hideFurniture = [];

    /// <summary>The wallpaper and the floor covering.</summary>
    public HomeFurniture? wallFur, floorFur;

    /// <summary>The left door, the right door, then the partitions between the compartments.</summary>
    public List<HomeFurniture> lstDoorAndBay = [];

    /// <summary>Adds the coach's own doors and partitions.</summary>
    public void InitBay()
    {
        if (ca.doorLeftFurniture.id > 0)
        {
            var offset = new Vector3((float)(ca.doorOffsetX * _config!.CellX), 0, 0);
            AddPart(ca.doorLeftFurniture.id, 0).container!.LocalPosition -= offset;
            AddPart(ca.doorRightFurniture.id, ca.CoachX - 1).container!.LocalPosition += offset;
        }
        foreach (var bay in ca.bayInfos)
            if (bay.bayFurniture.id >= 1 && bay.offsetX >= 1)
                AddPart(bay.bayFurniture.id, bay.offsetX);
    }

    /// <summary>Furnishes the room from a JSON layout.</summary>
    public void LoadBuilds(string json) => Furnish(json, isAnew: false);

    /// <summary>Furnishes the room from a JSON layout, or refurnishes it. Invalid JSON changes nothing.</summary>
    internal void Furnish(string json, bool isAnew)
    {
        var layout = RoomLayout.Read(json);
        var pieces = RoomLayout.PiecesOf(layout);
        if (isAnew)
            CleanRoom();
        _furniturePos = layout;
        foreach (var piece in pieces)
            if (Furniture.HasRecord(piece.Id))
                FirstInitFurniture(piece.Id, piece.X, piece.Y, piece.Z, piece.Ufid, piece.Skin);
            else
                Log.Warning($"There is no furniture {piece.Id} any more; {ca.idCN} does without it.");
        CheckWalFloor();
    }

    /// <summary>Furnishes the room as a template says.</summary>
    public void LoadBuilds(int templateID)
    {
        if (!HomeTemplates.HasRecord(templateID) || HomeTemplates.GetCA(templateID, false) is not HomeTemplateCA template)
            return;
        foreach (var entry in template.furnitures)
            FirstInitFurniture(entry.id.id, entry.x, entry.y, 0, "", 0);
    }

    /// <summary>Adds a piece at its position in a layout; −1 and −1 stand for the centre.</summary>
    public HomeFurniture FirstInitFurniture(int id, int x, int y, int z, string? ufid, int skinId)
    {
        var furniture = (HomeFurniture)Furniture.Produce(id)!;
        furniture.SkinId = skinId;
        if (!string.IsNullOrEmpty(ufid))
            furniture.ufid = ufid;
        ListOf(furniture).Add(furniture);
        if (x == -1 && y == -1)
            (x, y) = (ca.CoachX / 2, (furniture.ca.IsOnFloor ? ca.CoachZ : ca.CoachY) / 2);
        Build(furniture, x, y, this);
        furniture.PosZ = z;
        return furniture;
    }

    /// <summary>Adds a piece; −1 and −1 find it a free place near the view. A desk, floor or wallpaper replaces the one before.</summary>
    public HomeFurniture InitFurniture(int id, string ufid, ref string lastFurId, int x, int y, int skinId)
    {
        var furniture = (HomeFurniture)Furniture.Produce(id)!;
        furniture.ufid = ufid;
        furniture.SkinId = skinId;
        if (furniture.ca.type.id is HomeFurniture.ReceptionID or HomeFurniture.FloorID or HomeFurniture.WallPaperID)
            lastFurId = RemoveFurnitureByType(furniture.ca.type.id);
        ListOf(furniture).Add(furniture);
        if (x == -1 && y == -1)
        {
            y = (furniture.ca.IsOnFloor ? ca.CoachZ : ca.CoachY) / 2 - furniture.ca.Rows / 2;
            x = (int)((Home.cam?.homeCamera?.Owner.LocalPosition.x ?? 0) - model!.LocalPosition.x) - furniture.ca.x / 2;
            GetFurniturePlacePos(furniture, ref x, ref y);
        }
        Build(furniture, Math.Max(0, x), Math.Max(0, y), null);
        return furniture;
    }

    public void RemoveFurniture(HomeFurniture furniture, bool removeGroup)
    {
        HomeFurniture[] group = removeGroup ? [.. furniture.furGroup] : [];
        floorFurniture.Remove(furniture);
        wallFurniture.Remove(furniture);
        if (furniture == floorFur)
            floorFur = null;
        else if (furniture == wallFur)
            wallFur = null;
        furniture.ReleaseContain(null);
        furniture.ClearFurGroup();
        furniture.Recycle();
        foreach (var other in group)
            RemoveFurniture(other, false);
    }

    /// <summary>Removes all pieces of a type, and returns the id of the last one that was the player's.</summary>
    public string RemoveFurnitureByType(int typeId)
    {
        var last = "";
        foreach (var furniture in All.Where(furniture => furniture.ca.type.id == typeId).ToArray())
        {
            if (!furniture.ca.isDefault)
                last = furniture.ufid;
            RemoveFurniture(furniture, false);
        }
        return last;
    }

    /// <summary>Adds the default floor and wallpaper if there is none.</summary>
    public void CheckWalFloor()
    {
        var last = "";
        if (floorFur is null)
            InitFurniture(ca.defaultFloor.id, "", ref last, 0, 0, 0);
        if (wallFur is null)
            InitFurniture(ca.defaultWallPaper.id, "", ref last, 0, 0, 0);
    }

    public void CleanRoom()
    {
        foreach (var furniture in All.Reverse().ToArray())
        {
            furniture.ReleaseContain(this);
            furniture.ClearFurGroup();
            furniture.Recycle();
        }
        wallFurniture.Clear();
        floorFurniture.Clear();
        hideFurniture.Clear();
        _furniturePos.Clear();
        (wallFur, floorFur) = (null, null);
    }

    /// <summary>Removes the pieces that can be stored.</summary>
    public void CleanRoomWithoutRep()
    {
        foreach (var furniture in All.Reverse().ToArray())
        {
            if (!furniture.ca.beStored || furniture.ca.IsOnFloor && furniture.ca.type.id == HomeFurniture.ReceptionID)
                continue;
            furniture.ReleaseContain(null);
            furniture.Recycle();
        }
        foreach (var furniture in hideFurniture)
            if (!furniture.isRecycled)
                furniture.SetActive(true);
        hideFurniture.Clear();
        _furniturePos.Clear();
        (wallFur, floorFur) = (null, null);
    }

    /// <summary>Stacks pieces with the same position on each other again, ordered by their levels.</summary>
    public void ResetPileUpFurnitureShow()
    {
        // The floor and carpets lie below piles, and belong to none.
        var pieces = floorFurniture.FindAll(static piece => !piece.IsFloor && piece.ca.sortingLayer != nameof(HomeSortingLayerType.Carpet));
        foreach (var furniture in pieces)
            if (furniture.furGroup.Count == 0)
                HomeFurniture.Stack(pieces.FindAll(other => (other.PosX, other.PosY) == (furniture.PosX, furniture.PosY)));
    }

    private HomeFurniture AddPart(int id, int column)
    {
        var part = (HomeFurniture)Furniture.Produce(id)!;
        lstDoorAndBay.Add(part);
        part.container!.SetParent(model, keepWorld: false);
        part.LoadBuild(column, 0, index, this);
        part.viewPart.modelLayer = modelLayer;
        return part;
    }

    private void Build(HomeFurniture furniture, int x, int y, RoomVO? room)
    {
        furniture.container!.SetParent(model, keepWorld: false);
        furniture.LoadBuild(x, y, index, room);
        if (furniture.ca.type.id == HomeFurniture.FloorID)
            floorFur = furniture;
        else if (furniture.ca.type.id == HomeFurniture.WallPaperID)
            wallFur = furniture;
        furniture.viewPart.modelLayer = modelLayer;
    }
}
