namespace tarn.home;

public partial class HomeFurniture
{
    private HomeManager Home => HomeManager;

    /// <summary>Whether a piece on the floor is so hidden by one in front of it that it can't be pressed.</summary>
    public bool IsHidden => ca.IsOnFloor && Home.GetRoom(roomIdx)!.floorFurniture.Exists(IsBehind);

    public void ClickDownAction(object? data)
    {
        if (Home.homeMode != HomeMode.DesignMode)
        {
            Lua.SpecialFurnitureRelease?.Invoke();
            return;
        }
        var touched = FindOutlined() ?? (HomeFurniture)data!;
        if (!Home.cam!.isDrag && !TurnCameraTo(touched))
            return;
        Home.MeasureDrag(touched);
        Home.moveFurniture = touched;
        NotifyClick(touched);
    }

    public void ClickUpAction(object? data)
    {
        var touched = (HomeFurniture)data!;
        var cam = Home.cam!;
        if (Home.homeMode == HomeMode.TrainInnerMode && !cam._isMoving)
            Lua.SpecialFurnitureClick?.Invoke(Home.GetUIPosition(touched.GetTipPlace()), touched.ufid, touched.ca.id);
        if (Home.homeMode == HomeMode.FocusMode && !cam._isMoving)
            FastFishes(Input.Pointer);
        if (Home.homeMode != HomeMode.DesignMode || !cam.isDrag && !TurnCameraTo(touched))
            return;
        var pressed = Home.moveFurniture;
        pressed?.ReleaseFurniture(onlyRelease: false);
        Home.ReleaseMoveFurniture();
        if (pressed is null || pressed == touched)
            return;
        // A hidden piece has taken the press, to be dragged. It wasn't, so the click is meant for this one.
        Home.selectFurniture = touched;
        NotifyClick(touched);
    }

    /// <summary>Runs when another piece is dragged over this one: previews how they would be stacked.</summary>
    public void OnPointerEnterAction(object? data)
    {
        var touched = (HomeFurniture)data!;
        if (Home.homeMode != HomeMode.DesignMode || Home.moveFurniture is not { } moving || moving == touched)
            return;
        if (moving.tempPileUpFur == touched || moving.furGroup.Contains(touched) || !moving.CanPileUp(touched))
            return;
        moving.tempPileUpFur = touched;
        Home.exitFurnitureLst.Clear();
        Home.InstantiateTempPileUpObj(moving, touched);
    }

    public void OnPointerExitAction(object? data)
    {
        if (Home.homeMode == HomeMode.DesignMode)
            Home.exitFurnitureLst.Add((HomeFurniture)data!);
    }

    /// <summary>Startles the fish near a place on the screen.</summary>
    public void FastFishes(Vector2 pos)
    {
        if (viewPart.lstCreatures.FirstOrDefault() is not HomeFish)
            return;
        foreach (var fish in viewPart.lstCreatures.OfType<HomeFish>())
        {
            var place = Home.cam!.homeCamera!.WorldToScreen(fish.GetCenterPos());
            if (MathF.Abs(pos.x - place.x) < Home.fishTankRespondRadius && MathF.Abs(pos.y - place.y) < Home.fishTankRespondRadius)
                fish.FastMove();
        }
    }

    private bool IsBehind(HomeFurniture other)
    {
        var middle = PosX + ca.x / 2f;
        return other.ca.hasCollision && other.PosY > PosY && other.ca.y >= ca.y && other.PosX < middle && middle < other.PosX + other.ca.x;
    }

    /// <summary>The outlined piece if it is hidden under the pointer: it can be dragged from behind another one.</summary>
    private HomeFurniture? FindOutlined()
    {
        if (Home.selectFurniture is not { IsHidden: true } chosen || Home.cam!.renderSceneObject != chosen.view)
            return null;
        var hits = new List<SceneObject>();
        PointerEvents.FindAll(Input.Pointer, hits);
        return hits.Exists(hit => hit.Get<TouchHandler>()?.data == chosen) ? chosen : null;
    }

    /// <summary>Switches the view to the floor or the wall, as the piece needs it; false for pieces that can't be moved.</summary>
    private bool TurnCameraTo(HomeFurniture touched)
    {
        var isCovering = IsCovering(touched.ca.type.id);
        if (isCovering || Home.lastCameraType != touched.ca.place)
            Lua.FurnitureRelease?.Invoke();
        Home.SetCameraType(touched.ca.place, true, false);
        return !isCovering;
    }

    private void NotifyClick(HomeFurniture touched) =>
        Lua.FurnitureClick?.Invoke(Home.GetUIPosition(touched.container!.Position), touched.ca.type.id, touched.ufid);

    private Vector3 GetTipPlace()
    {
        if (BoxColliders.Count == 0)
            return container!.Position;
        var box = BaseBoxColliders is [var ground, ..] && ground.Owner.Active ? FurnitureMeasure.Join(BoxBounds, BaseBoxBounds) : BoxBounds;
        return box.Centre + new Vector3(box.Extents.x, 0, 0);
    }
}
