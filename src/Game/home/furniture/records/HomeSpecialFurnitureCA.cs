namespace tarn.home;

/// <summary>Furniture that does something.</summary>
public class HomeSpecialFurnitureCA : HomeFurnitureCA;
