/// <summary>A picture or a model of the landscape.</summary>
public class HomeTrainResCA : CABase
{
    [Picture("资源路径", "1:1")] public string path = "";

    /// <summary>A template, when there is no picture.</summary>
    [Property("3d资源路径")] public string threeDPath = "";
}
