/// <summary>Widens a camera's field of view on wide screens. The game doesn't use this.</summary>
public class CameraAdjust : Component
{
    private const float StandardAspect = 16f / 9;

    public float standardFov { get; private set; }

    public static float CalcFOV(float aspect, float standardFov, float standardAspect) => standardFov * Math.Max(1, aspect / standardAspect);

    protected override void OnCreated()
    {
        var camera = Owner.Get<Camera>()!;
        standardFov = camera.FieldOfView;
        camera.FieldOfView = CalcFOV((float)Screen.Width / Screen.Height, standardFov, StandardAspect);
    }
}

/// <summary>Registers its object as the camera of one of the train's views.</summary>
public class CameraTypeSettings : Component
{
    public enCameraType cameraType;

    private static TrainCameraManager? Cameras => CBus.Exists ? Partner.ManagerOrNone<TrainCameraManager>() : null;

    protected override void OnCreated() => Cameras?.AddCamera(cameraType, Owner);

    protected override void OnDestroyed() => Cameras?.RemoveCamera(cameraType);
}
