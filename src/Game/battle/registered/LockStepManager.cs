/// <summary>Keeps the battles of two players in step.</summary>
public class LockStepManager : ManagerBase;
