/// <summary>The records of: battle text.</summary>
public class BattleTextFactory : FactoryBase;
