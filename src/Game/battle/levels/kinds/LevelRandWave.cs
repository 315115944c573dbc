/// <summary>A battle whose waves are drawn from lists.</summary>
public class LevelRandWave(LevelRandWaveCA ca) : Level(ca)
{
    private const int MostWaves = 3;

    /// <summary>The range from which the number of waves was drawn.</summary>
    public int maxWaveLimti;
    public int minWaveLimit;

    public List<int> enemyWaveIdList = [];

    public new LevelRandWaveCA ca => (LevelRandWaveCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        enemyWaveIdList.Clear();
        if (_replayManager.enemy_ids is { Length: > 0 } given)
            enemyWaveIdList.AddRange(given.Split(',').Select(id => int.TryParse(id, out var number) ? number : 0));
        else
            DrawWaves();
    }

    public override void RecyclePrivate()
    {
        enemyWaveIdList.Clear();
        base.RecyclePrivate();
    }

    public override int GetLevelWaveNum() => enemyWaveIdList.Count;

    public override bool IsHaveNextWave(int currentEnemyWave) => currentEnemyWave - 1 < enemyWaveIdList.Count;

    public override EnemyWaveCA GetEnemyWaveCA(int waveIndex) => _enemyWaveFactory.GetCA<EnemyWaveCA>(enemyWaveIdList[waveIndex])!;

    public override string GetWaveIdStr() => string.Join(',', enemyWaveIdList);

    private void DrawWaves()
    {
        var lists = Partner.Factory<ListFactory>();
        var candidates = ca.randWaveList.SelectMany(list => lists.GetCA<WaveListCA>(list.waveListId.id)!.enemyRandWaveList).ToList();
        for (var left = DrawCount(candidates.Count); left > 0; left--)
            if (WeightedPick.From(candidates, wave => wave.weight) is { } wave)
                enemyWaveIdList.Add(wave.enemyWaveId.id);
        MoveLateWavesBack();
        for (var index = 0; index < ca.enemyWaveList.Count && enemyWaveIdList.Count < MostWaves; index++)
            enemyWaveIdList.Add(ca.enemyWaveList[index].enemyWaveId.id);
    }

    // Derived from the random generator's state without drawing a number, so that a replay has the same number of waves.
    private int DrawCount(int candidates)
    {
        (minWaveLimit, maxWaveLimti) = (0, 0);
        if (candidates == 0)
            return 0;
        minWaveLimit = Math.Clamp(ca.randWaveMinLimit, 1, MostWaves);
        maxWaveLimti = Math.Min(ca.randWaveLimit, MostWaves);
        return Formula.FromSeed(minWaveLimit, Math.Max(minWaveLimit, maxWaveLimti) + 1);
    }

    private void MoveLateWavesBack()
    {
        for (var first = 0; first < enemyWaveIdList.Count; first++)
            for (var second = first + 1; second < enemyWaveIdList.Count; second++)
                if (IsLate(enemyWaveIdList[first]) && !IsLate(enemyWaveIdList[second]))
                    (enemyWaveIdList[first], enemyWaveIdList[second]) = (enemyWaveIdList[second], enemyWaveIdList[first]);
    }

    private bool IsLate(int waveId) => _enemyWaveFactory.GetCA<EnemyWaveCA>(waveId)!.waveAfter;
}

/// <summary>A battle whose waves are drawn from lists.</summary>
public class LevelRandWaveCA : LevelCA
{
    [Property("随机波次上限", After = "expelNum")] public int randWaveLimit = 3;
    [Property("随机波次下限")] public int randWaveMinLimit = 1;
    [Property("波次列表", Columns = "waveListId")] public List<RandWaveFVO> randWaveList = [];
}

/// <summary>A list from which waves are drawn.</summary>
public class RandWaveFVO
{
    [Reference<ListFactory>("随机波次")] public FactoryOrder waveListId = new();
}
