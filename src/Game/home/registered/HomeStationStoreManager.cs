/// <summary>The shops on a platform.</summary>
public class HomeStationStoreManager : ManagerBase;
