/// <summary>A list from which waves are drawn. Battles only use its record.</summary>
public class WaveList(WaveListCA ca) : Product(ca)
{
    public new WaveListCA ca => (WaveListCA)base.ca;
}

/// <summary>The record of a list from which waves are drawn.</summary>
public class WaveListCA : CABase
{
    [Property("波次列表", Columns = "enemyWaveId#weight")] public List<EnemyRandWaveFVO> enemyRandWaveList = [];
}

/// <summary>A possible wave, and its weight.</summary>
public class EnemyRandWaveFVO
{
    [Reference<EnemyWaveFactory>("波次")] public FactoryOrder enemyWaveId = new();
    [Property("权重")] public int weight = 1;
}
