/// <summary>Sets up trials of battles.</summary>
public class BattleTestManager : ManagerBase;
