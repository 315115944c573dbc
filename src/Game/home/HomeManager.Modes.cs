namespace tarn.home;

public partial class HomeManager
{
    /// <summary>Limits the camera to one room and hides the others, or lifts the limit. Returns the room, or −1.</summary>
    public int LockRoomSide(bool isLocked, float cameraZ)
    {
        var half = cam!.GetFrustumWidth(rooms![0].ca.CoachZ + cameraZ) / 2;
        return isLocked ? LockRoom(half) : FreeRooms(half);
    }

    public void OpenTrain()
    {
        if (homeMode == HomeMode.TrainMode)
            return;
        BreakOffFocus();
        SetCameraType("Train", false, false);
        Characters.RecycleAll();
        homeMode = HomeMode.TrainMode;
        homeTran?.SetActive(false);
        HideAllFurnitureTip();
        weather?.SetActive(true);
    }

    public void OpenHome(int index)
    {
        BreakOffFocus();
        SetCameraType("TrainInner", false, false);
        ShowAllFurnitureTip();
        homeMode = HomeMode.TrainInnerMode;
        homeTran?.SetActive(true);
        var room = rooms![index];
        var half = cam!.GetFrustumWidth(cam.Owner.Position.z + room.ca.CoachZ) / 2;
        (cam._leftx, cam._rightx) = (half, GetTotalRoomSize() - half);
        cam.SetCameraPosx(StepOf(index) / 2 + room.model!.Position.x);
        cam.SetCameraPosy((float)Config.HomeCameraY);
        camRoom = index;
        luaManager.HomeRoomIndex?.Invoke(index);
    }

    /// <summary>Lets the player arrange the room in front of the camera, and returns its index.</summary>
    public int DesignMode()
    {
        BreakOffFocus();
        homeMode = HomeMode.DesignMode;
        Characters.StopAll();
        lockRoomIndex = Math.Max(0, LockRoomSide(true, (float)Config.HomeDesignFloorCameraZ));
        SetCameraType(HomeFurniture.FloorTag, true, true);
        rooms![lockRoomIndex].HideAllTip();
        return lockRoomIndex;
    }

    public void FreeMode()
    {
        ReleaseMoveFurniture();
        BreakOffFocus();
        BackFloorGridSta(false);
        BackWallGridSta(false);
        homeMode = HomeMode.TrainInnerMode;
        ReleaseSelectFurniture();
        SetCameraType("TrainInner", false, false);
        Characters.ResetAll();
        rooms![lockRoomIndex].ShowAllTip();
        lockRoomIndex = LockRoomSide(false, (float)Config.HomeCameraZ);
        FloorFuniture(true);
        WallFurniture(true);
    }

    public void FloorFuniture(bool isShown)
    {
        foreach (var furniture in (rooms ?? []).SelectMany(room => room.floorFurniture))
            if (furniture.ca.type.id != HomeFurniture.FloorID)
                furniture.SetActive(isShown);
    }

    public void WallFurniture(bool isShown)
    {
        foreach (var furniture in (rooms ?? []).SelectMany(room => room.wallFurniture))
            if (furniture.ca.type.id != HomeFurniture.WallPaperID)
                furniture.SetActive(isShown);
    }

    public void HideAllFurnitureTip()
    {
        foreach (var room in rooms ?? [])
            room.HideAllTip();
    }

    public void ShowAllFurnitureTip()
    {
        foreach (var room in rooms ?? [])
            room.ShowAllTip();
    }

    private int LockRoom(float half)
    {
        var x = cam!.Owner.Position.x;
        var (found, passed) = (rooms!.Length - 1, 0f);
        for (; ; found--)
        {
            var step = StepOf(found);
            x -= step;
            if (x <= 0)
            {
                cam._leftx = half + passed;
                cam._rightx = step + cam._leftx - 2 * half;
                break;
            }
            passed += step;
            if (found == 0)
                break;
        }
        cam.ClampCamera();
        for (var index = 0; index < rooms.Length; index++)
        {
            if (index != found)
            {
                rooms[index].model?.SetActive(false);
                continue;
            }
            rooms[index].go_roomLinkbg?.SetActive(false);
            rooms[index].ShowLeftDoor(true);
            rooms[index].ShowRightDoor(true);
        }
        return found;
    }

    private int FreeRooms(float half)
    {
        for (var index = rooms!.Length - 1; index >= 0; index--)
        {
            rooms[index].model?.SetActive(true);
            rooms[index].go_roomLinkbg?.SetActive(true);
            if (index != rooms.Length - 1)
                rooms[index].ShowLeftDoor(false);
        }
        (cam!._leftx, cam._rightx) = (half, GetTotalRoomSize() - half);
        return -1;
    }
}
