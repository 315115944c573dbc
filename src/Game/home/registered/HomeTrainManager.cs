/// <summary>Registered for: home train.</summary>
public class HomeTrainManager : ManagerBase;
