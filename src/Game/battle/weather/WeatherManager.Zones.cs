public partial class WeatherManager
{
    public void RegEnv(EnvironmentBase zone)
    {
        envList.Add(zone);
        Events.Broadcast(Enum_Event.OnEnvTrigger, zone.ca.id, true);
    }

    public void UnregEnv(EnvironmentBase zone)
    {
        envList.Remove(zone);
        Events.Broadcast(Enum_Event.OnEnvTrigger, zone.ca.id, false);
    }

    public void RemoveAllEnv()
    {
        // Each zone removes itself from the list when it is recycled. A buff may answer with a new one, which stays.
        for (var index = envList.Count - 1; index >= 0; index--)
            envList[index].Recycle();
    }

    /// <summary>Changes the interval of the wave's zones of one record. The number of buffs that they still give stays the same.</summary>
    public void UpdateEnvAtOnce(int zoneId, int interval)
    {
        foreach (var zone in envList)
        {
            if (zone.battleNO != Levels.currentEnemyWave || zone.ca.id != zoneId)
                continue;
            zone.durationIndex = zone.intervalIndex == 0 ? 0 : zone.durationIndex / zone.intervalIndex * interval;
            zone.intervalIndex = zone.intervalAtOnce = interval;
        }
    }

    /// <summary>The number of the wave's zones of one record.</summary>
    public int GetEnvCountByID(int zoneId)
    {
        var count = 0;
        foreach (var zone in envList)
            if (zone.ca.id == zoneId && zone.battleNO == Levels.currentEnemyWave)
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
            var zone = envList[index];
            if (zone.durationIndex < 0)
            {
                zone.Disappear();
                zone.Recycle();
                continue;
            }
            if (zone.battleNO == Levels.currentEnemyWave && --zone.intervalIndex < 0)
            {
                zone.intervalIndex = zone.intervalAtOnce > 0 ? zone.intervalAtOnce : zone.ca.interval;
                // This also begins the wait for the first weather's buff anew.
                AddBuffToUnit(zone.ca.buffId.id, zone.ca.isSkill, zone.xSN, zone.ca.radiusSN, zone.snapshot, zone.isToTeam1, zone.isToTeam2, zone.isToTeam3, _first);
            }
            zone.durationIndex--;
        }
    }
}
