/// <summary>The records of: battle info.</summary>
public class BattleInfoFactory : FactoryBase;
