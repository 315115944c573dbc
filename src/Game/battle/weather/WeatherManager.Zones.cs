public partial class WeatherManager
{
    public void RegEnv(EnvironmentBase env)
    {
        envList.Add(env);
        Events.Broadcast(Enum_Event.OnEnvTrigger, env.ca.id, true);
    }

    public void UnregEnv(EnvironmentBase env)
    {
        envList.Remove(env);
        Events.Broadcast(Enum_Event.OnEnvTrigger, env.ca.id, false);
    }

    public void RemoveAllEnv()
    {
        // Each zone removes itself from the list when it is recycled.
        for (var index = envList.Count - 1; index >= 0; index--)
            envList[index].Recycle();
        envList.Clear();
    }

    /// <summary>Changes the interval of the wave's zones of one record. The number of buffs that they still give stays the same.</summary>
    public void UpdateEnvAtOnce(int envID, int interval)
    {
        foreach (var env in envList)
        {
            if (env.battleNO != Levels.currentEnemyWave || env.ca.id != envID)
                continue;
            env.durationIndex = env.intervalIndex == 0 ? 0 : env.durationIndex / env.intervalIndex * interval;
            env.intervalIndex = env.intervalAtOnce = interval;
        }
    }

    /// <summary>The number of the wave's zones of one record.</summary>
    public int GetEnvCountByID(int envID)
    {
        var count = 0;
        foreach (var env in envList)
            if (env.ca.id == envID && env.battleNO == Levels.currentEnemyWave)
                count++;
        return count;
    }

    // Zones of earlier waves give no buffs, but exist until their time is over.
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
            if (env.battleNO == Levels.currentEnemyWave && --env.intervalIndex < 0)
            {
                env.intervalIndex = env.intervalAtOnce > 0 ? env.intervalAtOnce : env.ca.interval;
                AddBuffToUnit(env.ca.buffId.id, env.ca.isSkill, env.xSN, env.ca.radiusSN, env.snapshot, env.isToTeam1, env.isToTeam2, env.isToTeam3, _first);
            }
            env.durationIndex--;
        }
    }
}
