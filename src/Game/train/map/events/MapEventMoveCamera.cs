namespace R.MapEvent;

/// <summary>Moves the map's camera to where another one stands.</summary>
public class MapEventMoveCamera(MapEventMoveCameraCA ca) : MapEventBase(ca)
{
    public new MapEventMoveCameraCA ca => (MapEventMoveCameraCA)base.ca;

    public override object? Execute(object? args)
    {
        mapSessionManager!.MoveTo(ca.cameraPath, ca.cameraUseTween, ca.durationFrame * GameSetting.Instance.frameTime, OnMoveCompleted);
        if (!ca.cameraUseTween)
            mapSessionManager.EndMove();
        return true;
    }

    public void OnMoveCompleted() => onEnd?.Invoke(this, null);
}

/// <summary>The camera moves.</summary>
public class MapEventMoveCameraCA : MapEventCA
{
    public string cameraPath = "";
    public bool cameraUseTween;
    public int durationFrame;
    public bool gobackToPrevPos;
}
