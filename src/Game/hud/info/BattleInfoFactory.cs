/// <summary>The records of floating notes in battle.</summary>
public class BattleInfoFactory : FactoryBase;
