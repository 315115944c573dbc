/// <summary>The records of places on a platform.</summary>
public class HomeStationPlaceFactory : FactoryBase;
