/// <summary>Registered for: home station store.</summary>
public class HomeStationStoreManager : ManagerBase;
