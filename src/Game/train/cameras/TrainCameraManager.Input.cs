namespace tarn.home;

// What the player may do with the current camera.
public partial class TrainCameraManager
{
    // The map's camera is a child of the rig that moves it.
    private FreeCamera? Rig => GetCurCamera()?.Parent?.Get<FreeCamera>();

    public void SetCurCameraIgnoreUI(bool isIgnore)
    {
        switch (curCameraType)
        {
            case enCameraType.World when Rig is { } rig:
                rig.ignoreUI = isIgnore;
                break;
            case enCameraType.Env when GetCurCamera()?.Get<TouchCamera>() is { } touch:
                touch.ignoreUI = isIgnore;
                break;
            case enCameraType.CoachInner when GetCurCamera()?.Get<HomeCamera>() is { } home:
                home.ignoreUI = isIgnore;
                break;
        }
    }

    public bool IsCurCameraMoving() => curCameraType switch
    {
        enCameraType.World => Rig?.IsMoving == true,
        enCameraType.Env => GetCurCamera()?.Get<TouchCamera>()?.isDrag == true,
        enCameraType.CoachInner => GetCurCamera()?.Get<HomeCamera>()?._isMoving == true,
        _ => false,
    };

    public void SetCameraDragEnable(int type, bool enabled)
    {
        var camera = Chosen(type);
        if (curCameraType is enCameraType.CoachInner or enCameraType.Store or enCameraType.Passenger && camera?.Get<HomeCamera>() is { } home)
            home.isLock = !enabled;
        if (curCameraType is enCameraType.Env or enCameraType.CoachFactory && camera?.Get<TouchCamera>() is { } touch)
            touch.canDrag = enabled;
    }

    /// <summary>Whether objects in the world receive pointer events through a camera.</summary>
    public void SetCameraClickObjEnable(int type, bool enabled)
    {
        if (Chosen(type)?.Get<Camera>() is { } camera)
            camera.CatchesPointer = enabled;
    }

    private SceneObject? Chosen(int type) => (type >= 0 ? GetCameraObj((enCameraType)type) : null) ?? GetCurCamera();
}
