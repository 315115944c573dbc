/// <summary>Registered for: q3 air manager for.</summary>
public class Q3AirManagerForSimulator : ManagerBase;
