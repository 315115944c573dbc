namespace tarn.home;

public partial class HomeManager
{
    private Sequence? _focusTweens;

    /// <summary>The piece that the camera focuses on, and the piece of its pile that is in view.</summary>
    public HomeFurniture? focusFurniture, curFocusViewFurniture;

    /// <summary>Moves the camera close to one piece and hides everything else.</summary>
    public void CamFocusToFurniture(string ufid, Vector3 posOffset, float focusTime, bool bAllCenter, bool bCamMove, Action? callBack)
    {
        if (homeMode == HomeMode.FocusMode || GetFurnitureByUfid(ufid) is not { BoxColliders.Count: > 0 } piece)
            return;
        homeMode = HomeMode.FocusMode;
        focusFurniture = piece;
        Characters.HideAll();
        var room = GetRoom(piece.roomIdx);
        room.HideAllFurniture(piece);
        room.HideAllTip();
        var thing = cam!.Owner;
        (cam.RecordPos, cam.RecordEulerAngles) = (thing.LocalPosition, thing.LocalEulerAngles);
        var box = BoxOf(piece, bAllCenter);
        var (distance, byHeight) = DistanceTo(cam.homeCamera!, box);
        var back = distance + (float)Config.focusCameraOffsetZ;
        var target = new Vector3(box.Centre.x, box.Centre.y, box.Min.z - back) + posOffset;
        MoveCamera(target, new((float)piece.ca.checkCameraRotationX, 0, 0), focusTime, () =>
        {
            cam.isLock = !bCamMove;
            if (bCamMove)
                SetFocusLimits(piece, box, target, MathF.Abs(back + posOffset.z), byHeight);
            cam.AdjustReflectionProbePos();
            callBack?.Invoke();
        });
    }

    /// <summary>Moves the camera back to where it was.</summary>
    public void CamFocusEnd(Action? callBack)
    {
        if (homeMode != HomeMode.FocusMode)
            return;
        Characters.ReShowAll();
        var room = GetRoom(GetCamRoomIndex());
        room.ReShowAllHide();
        room.ShowAllTip();
        MoveCamera(cam!.RecordPos, cam.RecordEulerAngles, 1, () =>
        {
            try
            {
                callBack?.Invoke();
            }
            finally
            {
                LeaveFocus();
            }
        });
    }

    public void CloseCamAni()
    {
        _focusTweens?.Kill();
        _focusTweens = null;
        LeaveFocus();
    }

    /// <summary>Ends a close look at once when another mode begins, so that nothing stays hidden and the camera starts from its old place.</summary>
    private void BreakOffFocus()
    {
        if (homeMode != HomeMode.FocusMode)
            return;
        Characters.ReShowAll();
        foreach (var room in rooms!)
            room.ReShowAllHide();
        ShowAllFurnitureTip();
        CloseCamAni();
        (cam!.Owner.LocalPosition, cam.Owner.LocalEulerAngles) = (cam.RecordPos, cam.RecordEulerAngles);
    }

    /// <summary>The z position from which a camera sees all of a box.</summary>
    public float GetFocusOffsetZ(Camera camera, Bounds bounds, float offset) => bounds.Min.z - DistanceTo(camera, bounds).Distance + offset;

    /// <summary>Moves the camera to the height of the piece in view, and returns the piece's id.</summary>
    public string GetFocusFurnitureUfid()
    {
        if ((curFocusViewFurniture ?? focusFurniture) is not { } piece)
            return "";
        cam!.LockFocus();
        var here = cam.Owner.Position;
        var y = piece.view!.Position.y + piece.GetSelfHeight(false) / 2 - piece.GetBaseHeight() / 2;
        Tweens.MoveLocal(cam.Owner, here with { y = y }, 0.2f);
        return piece.ufid;
    }

    /// <summary>The world x of a coach as it is seen from outside; 0 for none.</summary>
    public float GetTrainCenterX(int index)
    {
        if (index < 0 || Partner.ManagerOrNone<HomeTrainManager>() is not { } train)
            return 0;
        return train.CentreOf(index);
    }

    /// <summary>Tracks which piece of a pile is in view while the camera moves along it.</summary>
    internal void FindFocusView()
    {
        if (homeMode != HomeMode.FocusMode || !cam!.IsMoving || cam.isLockFocus || focusFurniture is not { furGroup.Count: > 0 } focus)
            return;
        if (!IsSeen(curFocusViewFurniture ?? focus))
            curFocusViewFurniture = (curFocusViewFurniture ?? focus).furGroup.Find(IsSeen) ?? curFocusViewFurniture;
    }

    private bool IsSeen(HomeFurniture piece)
    {
        var foot = piece.view!.Position + new Vector3(0, 0, piece.BoxBounds.Extents.z);
        return cam!.IsPointInCamera(foot) && cam.IsPointInCamera(foot + new Vector3(0, piece.GetSelfHeight(false), 0));
    }

    private void LeaveFocus()
    {
        cam!.isLock = false;
        cam.SetFocusMode(false, 0, 0, 0, 0);
        focusFurniture = curFocusViewFurniture = null;
        homeMode = HomeMode.TrainInnerMode;
    }

    private void MoveCamera(Vector3 position, Vector3 angles, float seconds, Action atEnd)
    {
        _focusTweens?.Kill();
        _focusTweens = Tweens.Sequence();
        _focusTweens.Append(Tweens.MoveLocal(cam!.Owner, position, seconds)).Join(Tweens.RotateLocal(cam.Owner, angles, seconds)).OnComplete(() =>
        {
            _focusTweens = null;
            atEnd();
        });
        Hold(_focusTweens);
    }

    private static Bounds BoxOf(HomeFurniture piece, bool isWholePile)
    {
        var box = piece.BoxBounds;
        if (piece.BaseBoxColliders.Count > 0)
        {
            var ground = piece.BaseBoxBounds;
            var height = piece.view!.LocalPosition.y - piece.GetBaseHeight() / 2;
            box = FurnitureMeasure.Join(box, ground with { Centre = ground.Centre with { y = height } });
        }
        foreach (var other in isWholePile ? piece.furGroup : [])
        {
            if (other.BoxColliders.Count > 0)
                box = FurnitureMeasure.Join(box, other.BoxBounds);
            if (other.BaseBoxColliders is [var first, ..] && first.Owner.Active)
                box = FurnitureMeasure.Join(box, other.BaseBoxBounds);
        }
        return box;
    }

    private static (float Distance, bool ByHeight) DistanceTo(Camera camera, Bounds box)
    {
        var byHeight = camera.Aspect > 1;
        return ((byHeight ? box.Size.y : box.Size.x) / 2 / (camera.HalfHeight(1) * MathF.Min(1, camera.Aspect)), byHeight);
    }

    // A limit of 0 keeps the camera where it is on that side.
    private void SetFocusLimits(HomeFurniture piece, Bounds box, Vector3 place, float distance, bool byHeight)
    {
        var (above, below) = (piece.GetHigherHeight(), piece.GetLowerHeight(false));
        float left = 0, right = 0, top, bottom;
        if (byHeight)
        {
            (top, bottom) = (place.y + above, place.y - below);
            var rest = box.Extents.x - cam!.homeCamera!.HalfHeight(distance) * cam.homeCamera.Aspect;
            if (rest > 0)
                (left, right) = (place.x - rest, place.x + rest);
        }
        else
        {
            var (seen, half) = (cam!.homeCamera!.HalfHeight(distance), box.Extents.y);
            top = seen >= half + above ? 0 : seen + half + place.y + above;
            bottom = seen >= half + below ? 0 : half + below - seen;
        }
        cam.SetFocusMode(true, left, right, top, bottom);
    }
}
