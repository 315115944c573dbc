/// <summary>A shop on a platform.</summary>
public class HomeStationPlace(HomeStationPlaceCA ca) : Product(ca);
