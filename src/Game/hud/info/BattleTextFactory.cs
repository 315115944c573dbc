/// <summary>The records of floating numbers.</summary>
public class BattleTextFactory : FactoryBase;
