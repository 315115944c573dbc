/// <summary>The records of how strong the arena's foes are.</summary>
public class EnemyStatusFactory : FactoryBase;
