/// <summary>The records of groups of foes in the arena.</summary>
public class EnemyGroupFactory : FactoryBase;
