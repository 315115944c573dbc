/// <summary>Registered for: timeline.</summary>
public class TimelineManager : ManagerBase;
