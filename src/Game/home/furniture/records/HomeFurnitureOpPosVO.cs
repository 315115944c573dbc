/// <summary>Where a character stands to use a piece of furniture, and what it looks like.</summary>
[ByFactory]
public class HomeFurnitureOpPosVO
{
    public int offsetX;
    public int offsetY;
    public double workOffsetX;
    public double workOffsetY;
    public double workOffsetZ;
    public bool horizontalFlip;
    public string actionName = "";
    public string actionBeforeName1 = "";
    public string actionBeforeName2 = "";
    public string actionAfterName1 = "";
    public string actionAfterName2 = "";
}
