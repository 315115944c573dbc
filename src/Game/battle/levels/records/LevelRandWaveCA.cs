/// <summary>A battle whose waves are drawn from lists.</summary>
public class LevelRandWaveCA : LevelCA
{
    public int randWaveLimit;
    public int randWaveMinLimit;
    public List<RandWaveFVO> randWaveList = [];
}
