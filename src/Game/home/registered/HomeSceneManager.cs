/// <summary>Registered for: home scene.</summary>
public class HomeSceneManager : ManagerBase;
