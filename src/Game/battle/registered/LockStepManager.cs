/// <summary>Registered for: lock step.</summary>
public class LockStepManager : ManagerBase;
