/// <summary>The records of: enemy wave.</summary>
public class EnemyWaveFactory : FactoryBase;
