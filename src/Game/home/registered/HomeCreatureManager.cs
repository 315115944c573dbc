/// <summary>Registered for: home creature.</summary>
public class HomeCreatureManager : ManagerBase;
