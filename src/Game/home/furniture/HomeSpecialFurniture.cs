namespace tarn.home;

/// <summary>A piece of furniture that does something.</summary>
public class HomeSpecialFurniture(HomeSpecialFurnitureCA ca) : HomeFurniture(ca);

/// <summary>Furniture that does something.</summary>
public class HomeSpecialFurnitureCA : HomeFurnitureCA;
