namespace tarn.home;

/// <summary>Cells under a piece of furniture that stay free.</summary>
public class FurnitureHole
{
    public int startX;
    public int startY;
    public int xLength;
    public int yLength;
}
