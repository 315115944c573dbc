/// <summary>A template that a piece of furniture is shown with.</summary>
public class HomeFurnitureResFVO
{
    public string resPath = "";
    public double offsetX;
    public double offsetY;
    public double offsetZ;

    /// <summary>Holds the pictures that tell of the furniture's state.</summary>
    public bool uiSprite;
}
