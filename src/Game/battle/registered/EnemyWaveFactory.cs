/// <summary>The records of waves of foes.</summary>
public class EnemyWaveFactory : FactoryBase;
