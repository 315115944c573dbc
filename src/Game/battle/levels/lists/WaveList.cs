/// <summary>Waves to draw from. Battles read its record alone.</summary>
public class WaveList(WaveListCA ca) : Product(ca)
{
    public new WaveListCA ca => (WaveListCA)base.ca;
}

/// <summary>Waves to draw from.</summary>
public class WaveListCA : CABase
{
    [Property("波次列表", Columns = "enemyWaveId#weight")] public List<EnemyRandWaveFVO> enemyRandWaveList = [];
}

/// <summary>A wave that may be drawn.</summary>
public class EnemyRandWaveFVO
{
    [Reference<EnemyWaveFactory>("波次")] public FactoryOrder enemyWaveId = new();
    [Property("权重")] public int weight = 1;
}
