/// <summary>Registered for: plot.</summary>
public class PlotManager : ManagerBase;
