// The camera sways a little with how the player holds the device.
public partial class MainEntrance
{
    private const float Interval = 0.5f;

    private static readonly Quaternion cameraBase = Quaternion.Euler(90, 0, 90);

    private SceneObject? gyroObj;
    private Vector3? lastGyroAngles;
    private Sway swayY, swayZ;

    private void StartGyro(HomeConfigCA config)
    {
        gyroObj = new SceneObject("gyroObj");
        swayY = new((float)config.gyroSpeedRatio, (float)config.gyroBeginRotateLimitY, (float)config.gyroRotateBoundLimitY);
        swayZ = new((float)config.gyroSpeedRatio, (float)config.gyroBeginRotateLimitZ, (float)config.gyroRotateBoundLimitZ);
        (Gyroscope.Enabled, Gyroscope.UpdateInterval) = (config.isOpenGyro, Interval);
    }

    private void UpdateGyro()
    {
        gyroObj!.Rotation = cameraBase * ConvertRotation(Gyroscope.Attitude) * Quaternion.AngleAxis(90, Vector3.Up);
        var angles = gyroObj.LocalEulerAngles;
        var turned = angles - (lastGyroAngles ?? angles);
        lastGyroAngles = angles;
        if (Alive(mainManager.cam))
            mainManager.cam.LocalEulerAngles = new(mainManager.cam.LocalEulerAngles.x, swayY.Turn(turned.y), swayZ.Turn(turned.x));
    }

    // The device's space is right-handed.
    private static Quaternion ConvertRotation(Quaternion attitude) => new(attitude.x, attitude.y, -attitude.z, -attitude.w);

    /// <summary>Gathers the device's turns about one axis. Small ones leave the camera at rest, and it never goes beyond its bound.</summary>
    private struct Sway(float ratio, float rest, float bound)
    {
        private float gathered;

        public float Turn(float degrees)
        {
            gathered += MathF.IEEERemainder(degrees, 360) * ratio;
            if (MathF.Abs(gathered) <= rest)
                return 0;
            var side = MathF.CopySign(rest, gathered);
            var angle = Math.Clamp(gathered - side, -bound, bound);
            gathered = angle + side;
            return angle;
        }
    }
}
