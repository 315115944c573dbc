public partial class BattleData
{
    /// <summary>The finished result as JSON text.</summary>
    public string GetBattleResult(
        int durationFrame, bool isWin, string cores, string enemyWaveIds, string mvpType, int enemyLevelMin, int enemyLevel, int weatherId, int secondWeatherId, int backgroundId)
    {
        battleResult.duration = durationFrame / GameSetting.Instance.fps;
        battleResult.isWin = isWin;
        CountMVP(mvpType);
        battleResult.survivor = _teamData.CountSurvivor();
        battleResult.cores = cores;
        battleResult.enemy_ids = enemyWaveIds;
        battleResult.enemy_level_min = enemyLevelMin;
        battleResult.enemy_level = enemyLevel;
        battleResult.weather_id = weatherId;
        battleResult.second_weather_id = secondWeatherId;
        battleResult.bgId = backgroundId;
        battleResult.deadRoleList.Clear();
        foreach (var role in _teamData.roleList)
            if (!role.isAlive)
                battleResult.deadRoleList.Add(role.ca.id);
        return battleResult.GetJson();
    }

    private void CountMVP(string mvpType)
    {
        if (mvpType == nameof(MVPType.TotalDamage))
            battleResult.mvpId = Best(battleResult.roleInfoList, role => role.damage);
        else if (mvpType == nameof(MVPType.CoreCount))
            battleResult.mvpId = Best(battleResult.roleInfoList, role => role.coreBuffCount.Values.Sum());
        battleResult.mvpIdTeam2 = Best(battleResult.roleInfoListTeam2, role => role.damage);
    }

    // The id of the best character, the first one among equals; 0 when there are none.
    private static int Best(OrderedDictionary<int, RoleInfo> roles, Func<RoleInfo, int> merit) =>
        roles.Count == 0 ? 0 : roles.MaxBy(role => merit(role.Value)).Key;
}
