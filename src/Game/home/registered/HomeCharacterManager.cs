/// <summary>Registered for: home character.</summary>
public class HomeCharacterManager : ManagerBase;
