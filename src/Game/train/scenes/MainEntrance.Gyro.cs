// The camera sways a little when the player tilts the device.
public partial class MainEntrance
{
    private const float Interval = 0.5f;

    private static readonly Quaternion CameraBase = Quaternion.Euler(90, 0, 90);

    private SceneObject? _gyroObj;
    private Vector3? _lastGyroAngles;
    private Sway _swayY, _swayZ;

    private void StartGyro(HomeConfigCA config)
    {
        _gyroObj = new SceneObject("gyroObj");
        _swayY = new((float)config.gyroSpeedRatio, (float)config.gyroBeginRotateLimitY, (float)config.gyroRotateBoundLimitY);
        _swayZ = new((float)config.gyroSpeedRatio, (float)config.gyroBeginRotateLimitZ, (float)config.gyroRotateBoundLimitZ);
        (Gyroscope.Enabled, Gyroscope.UpdateInterval) = (config.isOpenGyro, Interval);
    }

    private void UpdateGyro()
    {
        _gyroObj!.Rotation = CameraBase * ConvertRotation(Gyroscope.Attitude) * Quaternion.AngleAxis(90, Vector3.Up);
        var angles = _gyroObj.LocalEulerAngles;
        var turned = angles - (_lastGyroAngles ?? angles);
        _lastGyroAngles = angles;
        if (Alive(Stage.cam))
            Stage.cam.LocalEulerAngles = new(Stage.cam.LocalEulerAngles.x, _swayY.Turn(turned.y), _swayZ.Turn(turned.x));
    }

    // The device's space is right-handed.
    private static Quaternion ConvertRotation(Quaternion attitude) => new(attitude.x, attitude.y, -attitude.z, -attitude.w);

    /// <summary>Accumulates the device's rotation about one axis, with a dead zone and a limit.</summary>
    private struct Sway(float ratio, float rest, float bound)
    {
        private float _gathered;

        public float Turn(float degrees)
        {
            _gathered += MathF.IEEERemainder(degrees, 360) * ratio;
            if (MathF.Abs(_gathered) <= rest)
                return 0;
            var side = MathF.CopySign(rest, _gathered);
            var angle = Math.Clamp(_gathered - side, -bound, bound);
            _gathered = angle + side;
            return angle;
        }
    }
}
