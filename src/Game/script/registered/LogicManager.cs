/// <summary>Runs the logic that records describe.</summary>
public class LogicManager : ManagerBase;
