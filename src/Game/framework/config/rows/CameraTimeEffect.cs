/// <summary>The camera effect from a time of day on.</summary>
public class CameraTimeEffect
{
    public string time = "";
    public string path = "";
}
