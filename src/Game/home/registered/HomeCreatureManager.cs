/// <summary>The animals in the coaches.</summary>
public class HomeCreatureManager : ManagerBase;
