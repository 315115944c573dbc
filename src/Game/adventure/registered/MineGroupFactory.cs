/// <summary>The records of: mine group.</summary>
public class MineGroupFactory : FactoryBase;
