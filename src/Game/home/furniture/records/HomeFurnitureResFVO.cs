/// <summary>A template that a piece of furniture is shown with.</summary>
public class HomeFurnitureResFVO
{
    [Picture("资源路径", "1:1")] public string resPath = "";
    [Property("X轴偏移")] public double offsetX;
    [Property("Y轴偏移")] public double offsetY;
    [Property("Z轴偏移")] public double offsetZ;

    /// <summary>Whether its sprites show the furniture's state.</summary>
    [Property("是否UI图片")] public bool uiSprite;
}
