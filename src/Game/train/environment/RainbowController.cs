/// <summary>Fades the map's rainbow in as the camera approaches and turns towards it.</summary>
public class RainbowController
{
    private const float MinDiffAngle = 2.5f;

    private TrainRoadMsgCA? _ca;
    private SceneObject? _rainbow;
    private SceneObject? _camera;
    private Quaternion _prevRotation = Quaternion.Identity;
    private float _weight;

    public void Init() { }

    /// <summary>Uses the rainbow of a part of the map that has been loaded.</summary>
    public void InitParams(TrainRoadMsgCA ca, SceneObject? mapEffect)
    {
        if (mapEffect is not null)
            _rainbow = mapEffect.Find("Rainbow");
        if (!Alive(_rainbow))
            return;
        (_ca, _weight, _prevRotation) = (ca, 0, Quaternion.Identity);
        _rainbow.SetActive(ca.enableRainbow);
        if (!ca.enableRainbow)
            return;
        SetWorldCamera();
        OEF.Instance.Add(this, UpdatePrivate);
    }

    public void SetWorldCamera()
    {
        _camera = Partner.Manager<TrainCameraManager>().GetCameraObj(enCameraType.World);
        _prevRotation = _camera?.Rotation ?? Quaternion.Identity;
    }

    public void UpdatePrivate()
    {
        if (_ca?.enableRainbow == true)
            SetupRainbowData();
    }

    public void SetupRainbowData()
    {
        if (_ca is null || !Alive(_camera) || !Alive(_rainbow))
            return;
        var distance = CalculateDistance(_rainbow.Position, _camera.Position);
        var isNear = distance < _ca.rainbowDistance;
        _rainbow.SetActive(isNear);
        if (!isNear)
        {
            _weight = 0;
            return;
        }
        UpdateWeight();
        var alpha = (1 - distance / (float)_ca.rainbowDistance) * _weight;
        _rainbow.Get<Renderer>()?.Values.Set("_Color", new Color(1, 1, 1, alpha));
    }

    public float CalculateDistance(Vector3 position, Vector3 targetPos) => MathF.Max(MathF.Abs(position.x - targetPos.x), MathF.Abs(position.z - targetPos.z));

    /// <summary>The angle between the directions of two objects, in degrees.</summary>
    public float CalculateAngle(SceneObject camera, SceneObject target) => Vector3.Angle(camera.Forward, target.Forward);

    public void Clear()
    {
        OEF.Instance.Remove(this);
        _ca = null;
        _rainbow = null;
        _camera = null;
        _prevRotation = Quaternion.Identity;
    }

    public void Destroy() => Clear();

    // Recalculated only when the camera has turned noticeably.
    private void UpdateWeight()
    {
        var rotation = _camera!.Rotation;
        if (Vector3.Angle(_prevRotation * Vector3.Forward, rotation * Vector3.Forward) <= MinDiffAngle)
            return;
        _prevRotation = rotation;
        var off = MathF.Abs(90 - CalculateAngle(_camera, _rainbow!));
        if (off < _ca!.rainbowAngle)
            _weight = 1 - off / _ca.rainbowAngle;
    }
}
