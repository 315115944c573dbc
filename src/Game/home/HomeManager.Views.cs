namespace tarn.home;

public partial class HomeManager
{
    private Tween? _cameraMoveTween, _cameraTypeTween;

    /// <summary>The current camera view: "Floor", "Wall", "TrainInner", "Train" or another one.</summary>
    public string lastCameraType = "";

    /// <summary>While set, the camera doesn't start to move to a coach.</summary>
    public bool camMoveLock;

    /// <summary>Changes the camera view; false if it is active already.</summary>
    public bool SetCameraType(string place, bool needTween, bool fitX)
    {
        if (!IsChangeCameraType(place))
            return false;
        lastCameraType = place;
        // The camera may still be on its way to the last view.
        _cameraTypeTween?.Kill();
        var thing = cam!.Owner;
        var (here, turn) = (thing.Position, thing.LocalEulerAngles);
        var x = fitX ? ClampX(here.x) : here.x;
        var (position, angles) = place switch
        {
            "Floor" => View(Config.HomeDesignFloorCameraY, Config.HomeDesignFloorCameraZ, Config.HomeDesignFloorCameraX, turn.y),
            "Wall" => View(Config.HomeDesginCameraY, Config.HomeDesignCameraZ, Config.HomeDesignCameraX, turn.y),
            "TrainInner" => View(Config.HomeCameraY, Config.HomeCameraZ, Config.HomeCameraX, 0),
            "Train" => View(Config.CameraY, Config.CameraZ, Config.CameraX, 0),
            _ => (here with { x = x }, turn),
        };
        if (!needTween)
        {
            (thing.Position, thing.LocalEulerAngles) = (position, angles);
            return true;
        }
        var seconds = (float)Config.HomeCameraSwitchTime;
        _cameraTypeTween = Tweens.Sequence().Append(Tweens.Move(thing, position, seconds)).Join(Tweens.RotateLocal(thing, angles, seconds)).OnComplete(() =>
        {
            // Otherwise the camera's own movement would drag a piece that was pressed in the room. One from the shelf hangs on the pointer.
            if (_moveFurniture is { } held && PointerEvents.Pointer.PressedHit is { Rect: null })
                MeasureDrag(held);
        });
        Hold(_cameraTypeTween);
        return true;

        (Vector3, Vector3) View(double y, double z, int tilt, float side) => (new(x, (float)y, (float)z), new(tilt, side, turn.z));
    }

    public bool IsChangeCameraType(string place) => place != lastCameraType;

    public void SetCameraTypeStr(string place) => lastCameraType = place;

    public void SetRange(float left, float right)
    {
        (cam!._leftx, cam._rightx) = (left, right);
        cam.ClampCamera();
        cam.ResetCameraPos();
    }

    public void CameraLock(bool isLocked) => cam!.isLock = isLocked;

    public void ResetCameraPos() => cam!.ResetCameraPos();

    /// <summary>Moves the camera along the train, as far as its limits allow.</summary>
    public void HomeCameraMoveXTween(Vector3 targetPos, float time, Action? completeCallBack)
    {
        _cameraMoveTween?.Kill();
        _cameraMoveTween = Tweens.MoveLocalX(cam!.Owner, ClampX(targetPos.x), time).OnComplete(() =>
        {
            cam.ClampCamera();
            completeCallBack?.Invoke();
        });
        cam.locks.Set(_cameraMoveTween, true);
    }

    /// <summary>Moves the camera to a coach before its room opens.</summary>
    public void OpenHomeAni(int index, int innerIndex)
    {
        if (camMoveLock)
            return;
        lastCameraType = "TrainInner";
        luaManager.TrainClose?.Invoke();
        var thing = cam!.Owner;
        var (from, turn) = (thing.LocalPosition, thing.LocalEulerAngles);
        var x = GetTrainCenterX(index) is > 0 and var found ? found : from.x;
        cam.locks.Set(Tweens.Value(from.x, x, 1, cam.SetCameraPosx, thing).OnComplete(() =>
        {
            camMoveLock = false;
            cam.homeCamera!.OrthographicSize = Config.HomeCameraSize;
            thing.LocalPosition = new(from.x, (float)Config.HomeCameraY, (float)Config.HomeCameraZ);
            thing.LocalEulerAngles = new(Config.HomeCameraX, 0, turn.z);
        }), true);
    }

    // Until the camera is there, or something has cut it off, the player can neither move it nor drag anything.
    private void Hold(Tween move)
    {
        _moves.Set(move, true);
        cam!.locks.Set(move, true);
    }

    private float ClampX(float x) => MathF.Min(MathF.Max(x, cam!._leftx), MathF.Max(cam._leftx, cam._rightx));
}
