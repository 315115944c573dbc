/// <summary>A battle without end in one place: whoever still stands when the time is up has won.</summary>
public class LevelTimeLimit(LevelTimeLimitCA ca) : Level(ca)
{
    public new LevelTimeLimitCA ca = ca;

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
    }

    public override void CreateFightAreaCenter() => fightAreaCenterList.Add(0);

    public override bool IsHaveNextWave(int currentEnemyWave) => true;

    public override EnemyWaveCA GetEnemyWaveCA(int waveIndex) => base.GetEnemyWaveCA(waveIndex % ca.enemyWaveList.Count);

    public void Update()
    {
        if (GetCountdownFrame() < 0 && !_levelManager.IsGameOver)
            _levelManager.GameOver(true, true);
    }
}
