/// <summary>The records of mines in the arena.</summary>
public class MineGroupFactory : FactoryBase;
