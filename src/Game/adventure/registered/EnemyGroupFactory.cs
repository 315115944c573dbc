/// <summary>The records of: enemy group.</summary>
public class EnemyGroupFactory : FactoryBase;
