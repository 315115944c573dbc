/// <summary>Waves to draw from. Battles read its record alone.</summary>
public class WaveList(WaveListCA ca) : Product(ca)
{
    public new WaveListCA ca => (WaveListCA)base.ca;
}

/// <summary>Waves to draw from.</summary>
public class WaveListCA : CABase
{
    public List<EnemyRandWaveFVO> enemyRandWaveList = [];
}

/// <summary>A wave that may be drawn.</summary>
public class EnemyRandWaveFVO
{
    public FactoryOrder enemyWaveId = new();
    public int weight;
}
