/// <summary>A wave of foes. Battles read its record alone.</summary>
public class EnemyWave(EnemyWaveCA ca) : Product(ca)
{
    public new EnemyWaveCA ca => (EnemyWaveCA)base.ca;
}

/// <summary>One fight of a battle: who appears where, and how strong.</summary>
public class EnemyWaveCA : CABase
{
    public FactoryOrder effectBeforeBattleId = new();
    public List<EnemyListFVO> enemyList = [];
    public List<LevelGuildanceFVO> startGuildanceList = [];
    public List<LevelGuildanceFVO> goingGuildanceList = [];
    public List<LevelGuildanceFVO> finishGuildanceList = [];
    public int lv;
    public int awake;
    public int velocrest;

    /// <summary>Battle frames between the crew's arrival and the fight.</summary>
    public int delayFrame;

    /// <summary>When waves are drawn, this one comes behind the others.</summary>
    public bool waveAfter;

    public List<DropTableListFVO> dropTableList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(effectBeforeBattleId);
        foreach (var enemy in enemyList)
        {
            handler.AddId(enemy.id);
            handler.AddId(enemy.controllerId);
        }
        foreach (var list in new[] { startGuildanceList, goingGuildanceList, finishGuildanceList })
            foreach (var guidance in list)
                handler.AddId(guidance.guildanceID);
    }
}

/// <summary>One foe of a wave, or a list to draw it from.</summary>
public class EnemyListFVO
{
    public FactoryOrder id = new();
    public FactoryOrder controllerId = new();
    public int lv;
    public int awake;
    public int velocrest;
    public FactoryOrder enemyListId = new();

    /// <summary>Counted from the middle of the wave's fight.</summary>
    public long x_SN;

    public long z_SN;
    public long atkRateSN;
    public long defRateSN;
    public long hpRateSN;
}
