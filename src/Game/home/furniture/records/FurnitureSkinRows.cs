namespace tarn.home;

/// <summary>Cells under a piece of furniture that stay free.</summary>
public class FurnitureHole
{
    [Property("开始X位置")] public int startX;
    [Property("开始Y位置")] public int startY;
    [Property("x长度")] public int xLength;
    [Property("y长度")] public int yLength;
}

/// <summary>A character that may use a piece of furniture.</summary>
public class LockInterativeFurniture
{
    [Reference<HomeCharacterFactory>("")] public FactoryOrder id = new();
}

/// <summary>A kind of furniture that another may be put onto.</summary>
public class PileUpFurniture
{
    [Reference<HomeFurnitureFactory>("")] public FactoryOrder id = new();
}
