/// <summary>Registered for: home time.</summary>
public class HomeTimeManager : ManagerBase;
