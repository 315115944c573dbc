/// <summary>The records of: enemy status.</summary>
public class EnemyStatusFactory : FactoryBase;
