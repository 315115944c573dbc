/// <summary>Shakes the battle's camera.</summary>
public class ShakeManager : ManagerBase;
