/// <summary>The records of: home station place.</summary>
public class HomeStationPlaceFactory : FactoryBase;
