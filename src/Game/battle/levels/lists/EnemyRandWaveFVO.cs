/// <summary>A wave that may be drawn.</summary>
public class EnemyRandWaveFVO
{
    public FactoryOrder enemyWaveId = new();
    public int weight;
}
