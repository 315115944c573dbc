/// <summary>Registered for: home coach factory.</summary>
public class HomeCoachFactoryManager : ManagerBase;
