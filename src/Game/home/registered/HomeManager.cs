/// <summary>Registered for: home.</summary>
public class HomeManager : ManagerBase;
