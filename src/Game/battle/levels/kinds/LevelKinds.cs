/// <summary>A battle between two players, who exchange their operations through a relay.</summary>
public class ArenaLevel(ArenaLevelCA ca) : Level(ca)
{
    public new ArenaLevelCA ca => (ArenaLevelCA)base.ca;
}

/// <summary>A battle between two players.</summary>
public class ArenaLevelCA : LevelCA;

/// <summary>A battle of the battle centre.</summary>
public class BattleCenterLevel(BattleCenterLevelCA ca) : Level(ca)
{
    public new BattleCenterLevelCA ca => (BattleCenterLevelCA)base.ca;
}

/// <summary>A battle of the battle centre.</summary>
public class BattleCenterLevelCA : LevelCA;

/// <summary>A battle of the school.</summary>
public class CollegeLevel(CollegeLevelCA ca) : Level(ca)
{
    public new CollegeLevelCA ca => (CollegeLevelCA)base.ca;
}

/// <summary>A battle of the school.</summary>
public class CollegeLevelCA : LevelCA;

/// <summary>A step of the story without a fight: it is won as soon as the first wave would begin.</summary>
public class PlotLevel(PlotLevelCA ca) : Level(ca)
{
    public new PlotLevelCA ca => (PlotLevelCA)base.ca;

    public override void LineUp()
    {
        _battleControlManager.ChangeState(BattleControlManager.State.Victory);
        _levelManager.GameOver(true, false);
    }
}

/// <summary>A step of the story without a fight.</summary>
public class PlotLevelCA : LevelCA;

/// <summary>A battle for materials.</summary>
public class ResourceLevel(ResourceLevelCA ca) : Level(ca)
{
    public new ResourceLevelCA ca => (ResourceLevelCA)base.ca;
}

/// <summary>A battle for materials.</summary>
public class ResourceLevelCA : LevelCA;

/// <summary>A battle that keeps the line safe.</summary>
public class SecurityLevel(SecurityLevelCA ca) : LevelRandWave(ca)
{
    public new SecurityLevelCA ca => (SecurityLevelCA)base.ca;
}

/// <summary>A battle that keeps the line safe.</summary>
public class SecurityLevelCA : LevelRandWaveCA;

/// <summary>A battle of the proving ground.</summary>
public class TestLevel(TestLevelCA ca) : Level(ca)
{
    public new TestLevelCA ca => (TestLevelCA)base.ca;
}

/// <summary>A battle of the proving ground.</summary>
public class TestLevelCA : LevelCA;

/// <summary>A battle in which the crew doesn't move on between waves.</summary>
public class LevelDefence(LevelDefenceCA ca) : Level(ca)
{
    public new LevelDefenceCA ca => (LevelDefenceCA)base.ca;

    public override void CreateFightAreaCenter() => fightAreaCenterList.AddRange([0, 0, 0]);
}

/// <summary>A battle in which the crew doesn't move on between waves.</summary>
public class LevelDefenceCA : LevelCA;

/// <summary>An endless battle in one place: the player wins if the crew survives until the time is up.</summary>
public class LevelTimeLimit(LevelTimeLimitCA ca) : Level(ca)
{
    public new LevelTimeLimitCA ca => (LevelTimeLimitCA)base.ca;

    internal override void FollowBattle()
    {
        base.FollowBattle();
        OEF.Instance.Add(this, Update);
    }

    public override void CreateFightAreaCenter() => fightAreaCenterList.AddRange([0, 0, 0]);

    public override bool IsHaveNextWave(int currentEnemyWave) => true;

    public override EnemyWaveCA GetEnemyWaveCA(int waveIndex) => base.GetEnemyWaveCA(waveIndex % ca.enemyWaveList.Count);

    public void Update()
    {
        if (GetCountdownFrame() < 0 && !_levelManager.IsGameOver && !Units.HasCrewFallen)
            _levelManager.GameOver(true, true);
    }
}

/// <summary>The record of a battle that is won by surviving.</summary>
public class LevelTimeLimitCA : LevelCA;
