namespace tarn.home;

/// <summary>Cells under a piece of furniture that stay free.</summary>
public class FurnitureHole
{
    public int startX;
    public int startY;
    public int xLength;
    public int yLength;
}

/// <summary>Somebody who may use a piece of furniture.</summary>
public class LockInterativeFurniture
{
    public FactoryOrder id = new();
}

/// <summary>A kind of furniture that another may be put onto.</summary>
public class PileUpFurniture
{
    public FactoryOrder id = new();
}
