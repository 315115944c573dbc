namespace tarn.home;

public partial class RoomVO
{
    /// <summary>Looks for a free place, as near to the given one as it can be; false when there is none.</summary>
    public bool GetFurniturePlacePos(HomeFurniture furniture, ref int x, ref int y)
    {
        var search = new PlaceSearch(MapOf(furniture), furniture.ca.IsOnFloor ? wallMap : floorMap, furniture.ca);
        return search.Find(ca.bayInfos, ref x, ref y);
    }

    /// <summary>Moves a piece to where it was dragged, and keeps it inside the coach and its compartment.</summary>
    public void SetFurniture(int x, int y, HomeFurniture furniture, bool setGroup)
    {
        // A pile stays together, so it goes as far as its widest piece can.
        var widest = setGroup ? furniture.furGroup.Prepend(furniture).MaxBy(static piece => piece.ca.x)! : furniture;
        var kind = widest.ca;
        var (left, right) = (0, ca.CoachX - kind.x);
        widest.GetLeftRightClampByRoomCA(ca, x, ref left, ref right);
        var column = x < left ? left : x > right ? right : x;
        foreach (var bay in ca.bayInfos)
            if (bay.Takes(kind) && column >= bay.offsetX - kind.x && column <= bay.offsetX)
            {
                column = bay.offsetX - kind.x;
                break;
            }
        var last = Math.Max(0, (kind.IsOnFloor ? ca.CoachZ : ca.CoachY) - kind.Rows);
        Put(Math.Max(0, column), Math.Clamp(y, 0, last), furniture, setGroup);
    }

    public void SetFurniture(TileVO tile, HomeFurniture furniture, bool setGroup) => Put(tile.x, tile.y, furniture, setGroup);

    private void Put(int x, int y, HomeFurniture furniture, bool setGroup)
    {
        furniture.ReleaseContain(null);
        ListOf(furniture).Add(furniture);
        furniture.LoadBuild(x, y, index, null);
        if (!setGroup)
            return;
        foreach (var other in furniture.furGroup)
            Put(x, y, other, false);
    }
}
