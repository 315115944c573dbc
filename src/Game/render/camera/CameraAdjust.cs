/// <summary>Widens a camera's field of view on wide screens. The game doesn't use this.</summary>
public class CameraAdjust : Component
{
    private const float StandardAspect = 16f / 9;

    public float standardFov { get; private set; }

    public static float CalcFOV(Camera camera, float standardFov, float standardAspect) => standardFov * Math.Max(1, camera.Aspect / standardAspect);

    protected override void OnCreated()
    {
        var camera = Owner.Get<Camera>()!;
        standardFov = camera.FieldOfView;
        camera.FieldOfView = CalcFOV(camera, standardFov, StandardAspect);
    }
}

/// <summary>Registers its object as the camera of one of the train's views.</summary>
public class CameraTypeSettings : Component
{
    public enCameraType cameraType;

    private static TrainCameraManager? Cameras => CBus.Exists ? Partner.ManagerOrNone<TrainCameraManager>() : null;

    protected override void OnCreated() => Cameras?.AddCamera(cameraType, Owner);

    // The camera that replaces it may be registered already.
    protected override void OnDestroyed()
    {
        if (Cameras is { } cameras && cameras.camsDic.GetValueOrDefault(cameraType) == Owner)
            cameras.RemoveCamera(cameraType);
    }
}
