public partial class LevelManager
{
    private readonly List<int> _banSkillList = [];
    private readonly List<EnemySkillListFVO> _skillList = [];

    /// <summary>Creates all foes of the next wave.</summary>
    public void CreateEnemy()
    {
        var level = currentLevel!;
        if (level.IsHaveNextWave(_currentEnemyWave + 1))
        {
            var wave = level.GetEnemyWaveCA(_currentEnemyWave);
            var center = level.GetFightAreaCenter(_currentEnemyWave);
            foreach (var enemy in wave.enemyList)
                PlaceEnemy(wave, enemy, center);
        }
        _currentEnemyWave++;
        if (isHaveNextWave())
            Greet();
    }

    /// <summary>A random foe of a list by weight, or null.</summary>
    public LevelEnemyListFVO? RandomEnemy(LevelEnemyListCA ca) => ca.enemyList.Count < 2 ? ca.enemyList.FirstOrDefault() : WeightedPick.From(ca.enemyList, row => row.weight);

    /// <summary>Gives a foe a random passive skill from each of its controller's lists, without duplicates.</summary>
    public void AddEnemyRandomSkill(Unit unit)
    {
        _banSkillList.Clear();
        if (unit.controller?.ca.enemySkillList is not { } lists)
            return;
        foreach (var list in lists)
            if (list.skillListId.GetCA<EnemySkillListCA>() is { } ca && RandomSkill(ca) is > 0 and var id)
                unit.AddPassiveSkill(Partner.Factory<SkillFactory>().GetCA<SkillPassiveCA>(id)!, 1, "", 0);
    }

    /// <summary>A random skill of the list that the foe doesn't have yet, or -1.</summary>
    public int RandomSkill(EnemySkillListCA ca)
    {
        _skillList.Clear();
        foreach (var row in ca.skillList)
            if (row.skillId.id > 0 && !_banSkillList.Contains(row.skillId.id))
                _skillList.Add(row);
        var chosen = _skillList.Count < 2 ? _skillList.FirstOrDefault() : WeightedPick.From(_skillList, row => row.weight);
        if (chosen is null)
            return -1;
        _banSkillList.Add(chosen.skillId.id);
        return chosen.skillId.id;
    }

    private void PlaceEnemy(EnemyWaveCA wave, EnemyListFVO enemy, long center)
    {
        var (unitId, controllerId) = (enemy.id.id, enemy.controllerId.id);
        var (level, awake) = (wave.lv, wave.awake);
        if (enemy.enemyListId.GetCA<LevelEnemyListCA>() is { } list)
        {
            if (RandomEnemy(list) is not { } row)
                return;
            (unitId, controllerId) = (row.enemyId.id, row.controllerId.id);
            level = row.lv < 0 ? level : row.lv;
            awake = row.awakeLv < 0 ? awake : row.awakeLv;
        }
        level = EnemyLevel(level);
        var info = Replay.UnitInfo.Plain(unitId, level, awake, EnemyVelocrest(level));
        var (atk, def, hp) = (enemy.atkRateSN, enemy.defRateSN, enemy.hpRateSN);
        if (Data.battleConfig!.growthAttributeMultiCA is { } growth && level >= 0 && level < growth.multiList.Count)
        {
            atk = SafeMath.Multiplication(atk, growth.multiList[level].atkMulty_SN);
            def = SafeMath.Multiplication(def, growth.multiList[level].defMulti_SN);
            hp = SafeMath.Multiplication(hp, growth.multiList[level].hpMulti_SN);
        }
        AddEnemyRandomSkill(Units.CreatePlayer(info, Enum_Unit.Side.Team2, enemy.x_SN + center, 0, enemy.z_SN, atk, def, hp, controllerId, false));
    }

    private int EnemyLevel(int own)
    {
        var level = currentLevel!.ca;
        var given = Replays.enemyLevel;
        if (given > 0 && level.saleLevelType is not ("Side" or "Daily"))
            return given;
        if (level.isEnemyLvEquilsPlayer)
        {
            var adapted = level.enemyLvOffset + (level.adaptLvSN == 0 ? 0 : Replays.replay.playerLv / level.adaptLvSN);
            return Math.Max(Math.Min(Math.Max(adapted, 1), Data.battleConfig!.ca.enemyLvMax), Replays.enemyLevelMin);
        }
        var extra = level.isCustomDifficulty ? (Replays.difficulty - 1) * level.extraLevelOffset : 0;
        return (given > 0 ? given : own) + extra;
    }

    private int EnemyVelocrest(int level)
    {
        var velocrest = 0;
        foreach (var row in Data.battleConfig!.ca.adaptVelocrestList)
        {
            if (row.level > level)
                break;
            velocrest = row.velocrest;
        }
        return velocrest;
    }

    // Plays a voice line of a crew member for the new wave.
    private void Greet()
    {
        var speaker = Battle.GetTeamData(Replays.playerTeamNO)?.GetSurvivorRole();
        if (speaker?.GetBattleSound(_currentEnemyWave == 1 ? "Attack" : "Advance") is { } id and not -1)
            Sounds?.CreateSound(id, "")?.Play();
    }
}
