/// <summary>Knows the camera of each view of the train and its world.</summary>
public class TrainCameraManager : ManagerBase
{
    public Dictionary<enCameraType, SceneObject> camsDic = [];

    public void AddCamera(enCameraType type, SceneObject cam) => camsDic[type] = cam;

    public void RemoveCamera(enCameraType type) => camsDic.Remove(type);

    public SceneObject? GetCameraObj(enCameraType type) => camsDic.Get(type) is { } camera && Alive(camera) ? camera : null;

    public Camera? GetCamera(enCameraType type) => GetCameraObj(type)?.Get<Camera>();

    public override void Clear()
    {
        base.Clear();
        camsDic.Clear();
    }
}
