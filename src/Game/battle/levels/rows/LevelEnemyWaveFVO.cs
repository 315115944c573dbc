/// <summary>One wave of a battle.</summary>
public class LevelEnemyWaveFVO
{
    public FactoryOrder enemyWaveId = new();
}
