/// <summary>Registered for: logic.</summary>
public class LogicManager : ManagerBase;
