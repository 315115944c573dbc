/// <summary>The camera effect from a time of day on.</summary>
public class CameraTimeEffect
{
    [Property("变化时间")] public string time = "";
    [Path("相机效果路径")] public string path = "";
}
