namespace R.MapEvent;

/// <summary>Moves the map's camera to the position of another one.</summary>
public class MapEventMoveCamera(MapEventMoveCameraCA ca) : MapEventBase(ca)
{
    public new MapEventMoveCameraCA ca => (MapEventMoveCameraCA)base.ca;

    public override object? Execute(object? args)
    {
        mapSessionManager!.MoveTo(ca.cameraPath, ca.cameraUseTween, ca.durationFrame * GameSetting.Instance.frameTime, OnMoveCompleted);
        return true;
    }

    public void OnMoveCompleted() => onEnd?.Invoke(this, null);
}

/// <summary>The camera moves.</summary>
public class MapEventMoveCameraCA : MapEventCA
{
    [Path("镜头路径")] public string cameraPath = "";
    [Property("启用镜头缓动")] public bool cameraUseTween;
    [Property("缓动帧数")] public int durationFrame;
    [Obsolete, Property("返回之前位置")] public bool gobackToPrevPos;
}
