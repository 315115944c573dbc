/// <summary>Moves the battle's camera.</summary>
public class CameraManager : ManagerBase
{
    public Vector3 mainCameraOriginPosition;
    public Vector3 mainCameraOriginRotation;

    /// <summary>The battle turns the camera itself for a while.</summary>
    public bool isSystemRotating;

    public Camera? MainCamera { get; private set; }

    public Camera? UICamera { get; private set; }

    public void SetPosition(float tX, float tY, float tZ, bool isTween, float tweenTime) { }

    public void SetRotation(float tX, float tY, float tZ, bool isTween, float tweenTime, Action<float, float, float>? rotationUpdate, bool isInvokeComplete) { }

    public PostProcessBase? GetPostProcessEffect(string name) => null;
}
