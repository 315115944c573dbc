/// <summary>Registered for: map session.</summary>
public class MapSessionManager : ManagerBase;
