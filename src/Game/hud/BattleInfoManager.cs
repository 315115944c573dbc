/// <summary>Makes the numbers and words that float over a battle.</summary>
public class BattleInfoManager : ManagerBase;
