namespace R.MapEvent;

/// <summary>The camera moves.</summary>
public class MapEventMoveCameraCA : MapEventCA
{
    public string cameraPath = "";
    public bool cameraUseTween;
    public int durationFrame;
    public bool gobackToPrevPos;
}
