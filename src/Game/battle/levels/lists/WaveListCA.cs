/// <summary>Waves to draw from.</summary>
public class WaveListCA : CABase
{
    public List<EnemyRandWaveFVO> enemyRandWaveList = [];
}
