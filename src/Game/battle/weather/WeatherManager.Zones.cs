public partial class WeatherManager
{
    public void RegEnv(EnvironmentBase env)
    {
        envList.Add(env);
        _eventManager.Broadcast(Enum_Event.OnEnvTrigger, env.ca.id, true);
    }

    public void UnregEnv(EnvironmentBase env)
    {
        envList.Remove(env);
        _eventManager.Broadcast(Enum_Event.OnEnvTrigger, env.ca.id, false);
    }

    public void RemoveAllEnv()
    {
        // Each one leaves the list as it goes.
        for (var index = envList.Count - 1; index >= 0; index--)
            envList[index].Recycle();
        envList.Clear();
    }

    /// <summary>Gives the wave's zones of a record another interval; they keep the number of buffs that they have left.</summary>
    public void UpdateEnvAtOnce(int envID, int interval)
    {
        foreach (var env in envList)
        {
            if (env.battleNO != _levelManager.currentEnemyWave || env.ca.id != envID)
                continue;
            env.durationIndex = env.intervalIndex == 0 ? 0 : env.durationIndex / env.intervalIndex * interval;
            env.intervalIndex = env.intervalAtOnce = interval;
        }
    }

    /// <summary>How many zones of a record the wave has.</summary>
    public int GetEnvCountByID(int envID)
    {
        var count = 0;
        foreach (var env in envList)
            if (env.ca.id == envID && env.battleNO == _levelManager.currentEnemyWave)
                count++;
        return count;
    }

    // Zones of earlier waves grow old, but do nothing.
    private void UpdateZones()
    {
        for (var index = envList.Count - 1; index >= 0; index--)
        {
            if (index >= envList.Count)
                continue;
            var env = envList[index];
            if (env.durationIndex < 0)
            {
                env.Disappear();
                env.Recycle();
                continue;
            }
            if (env.battleNO == _levelManager.currentEnemyWave && --env.intervalIndex < 0)
            {
                env.intervalIndex = env.intervalAtOnce > 0 ? env.intervalAtOnce : env.ca.interval;
                AddBuffToUnit(env.ca.buffId.id, env.ca.isSkill, env.xSN, env.ca.radiusSN, env.snapshot, env.isToTeam1, env.isToTeam2, env.isToTeam3, _first);
            }
            env.durationIndex--;
        }
    }
}
