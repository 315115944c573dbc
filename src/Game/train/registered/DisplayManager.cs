/// <summary>Registered for: display.</summary>
public class DisplayManager : ManagerBase;
