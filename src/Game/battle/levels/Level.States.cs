public partial class Level
{
    private const int LastScriptedWave = 3;

    /// <summary>The callback for the end of the lessons that the battle waits for.</summary>
    private Action? _afterLessons;

    // Replays run without scripts, which would wait for a player.
    private bool RunsScripts => _isUseScript && !_replayManager.isReplay;

    private EnemyWaveCA CurrentWave => GetEnemyWaveCA(_levelManager.currentEnemyWave - 1);

    /// <summary>Creates the crew with their cards.</summary>
    public virtual void InitLevel() => CreatePlayerRole();

    public virtual void CreatePlayerRole()
    {
        var crew = _replayManager.replay.unitInfoListTeam1;
        for (var index = 0; index < crew.Count && index < GameSetting.Instance.teamRoleNum; index++)
            Units.CreatePlayer(crew[index], Enum_Unit.Side.Team1, 0, 0, 0, 10000, 10000, 10000, -1, true);
        _battleControlManager.InitUnitSkill();
        _battleControlManager.SortRole();
        _battleControlManager.InitTeamAttribute();
        Events.Broadcast(Enum_Event.CombineCard_InitCardsOver);
        _battleControlManager.Screen?.InitCardView();
    }

    /// <summary>Starts the battle; further calls do nothing.</summary>
    public void StartBattle()
    {
        if (_isBattleStart)
            return;
        _isBattleStart = true;
        _battleControlManager.ChangeState(BattleControlManager.State.FirstGuildance);
    }

    public void StartFirstGuildence() => Teach(ca.guildanceListZero, OnFirstLessonsEnd);

    /// <summary>Cleans up after a fight, then creates the next wave.</summary>
    public void FightEnd()
    {
        var crew = Units.GetUnitList((int)Enum_Unit.SelfMask.Team1);
        for (var index = crew.Count - 1; index >= 0; index--)
        {
            var unit = crew[index];
            unit.DispelBuffFightEnd();
            (unit as Summon)?.FightEnd();
            if (unit.isAlive)
                unit.controller?.FightEnd();
        }
        var wave = _levelManager.currentEnemyWave;
        if (wave > 0)
            Events.Broadcast(Enum_Event.BattleStatus_BattleEnd);
        _battleControlManager.SetBulletTimeActive(false);
        Teach(wave is > 0 and <= LastScriptedWave ? CurrentWave.finishGuildanceList : [], OnLessonsEnd);
    }

    /// <summary>Lines up the living crew behind its first member.</summary>
    public virtual void LineUp()
    {
        long? anchor = null;
        foreach (var role in _battleControlManager.GetTeamData(_replayManager.playerTeamNO)!.roleList)
        {
            if (!role.isAlive || role.controller is not { } controller)
                continue;
            anchor ??= role.x_SN + controller.teamDis_SN;
            controller.SetOrder(ControllerBase.Order.MoveTo, anchor.Value - controller.teamDis_SN, role.y_SN);
        }
        _battleControlManager.CheckArriveDest(_replayManager.playerTeamNO);
    }

    /// <summary>Orders the crew to move to the next fight.</summary>
    public void MoveStart()
    {
        var destination = _levelManager.GetFightAreaCenterX_SN();
        foreach (var unit in Units.GetUnitList((int)Enum_Unit.SelfMask.Team1))
            unit.controller?.SetOrder(ControllerBase.Order.MoveTo, destination - unit.controller.teamDis_SN, unit.y_SN);
        _battleControlManager.CheckArriveDest(_replayManager.playerTeamNO);
        if (_levelManager.currentEnemyWave == 1)
            _levelManager.GameStart();
        else
            Cameras?.Accompany(destination / 10000, _battleControlManager.GetTeamData(_replayManager.playerTeamNO)!.WayLeft);
        if (CurrentWave.effectBeforeBattleId.id is > 0 and var id && Partner.FactoryOrNone<EffectFactory>()?.Produce(id) is EffectBase effect)
        {
            effect.SetLocalPosition(0, 0, 0);
            effect.Excute();
        }
    }

    public void ExcuteStartGuildance()
    {
        isStartGuildanceFinish = false;
        // Only sets a flag, which the next step reads: the fight must not begin in the middle of a step.
        Teach(CurrentWave.startGuildanceList, () => isStartGuildanceFinish = true);
    }

    public void StartGuildanceFinish() => _battleControlManager.ChangeState(BattleControlManager.State.StartFightDelay);

    public void FightStart()
    {
        // The entrance of a unit may summon others, which are added to the list.
        var crew = Units.GetUnitList((int)Enum_Unit.SelfMask.Team1);
        for (var index = 0; index < crew.Count; index++)
        {
            if (!crew[index].isAlive || crew[index].controller is not { } controller)
                continue;
            controller.SetOrder(ControllerBase.Order.Null, 0, 1);
            WakeUp(controller);
        }
        var foes = Units.GetUnitList((int)Enum_Unit.SelfMask.Team2);
        for (var index = 0; index < foes.Count; index++)
            if (foes[index].controller is { } controller)
                WakeUp(controller);
        InitBattle();
        if (RunsScripts)
            Lessons?.CreateStageStartGuildance(CurrentWave.goingGuildanceList, null);
    }

    /// <summary>Gives the side energy and cards for the new wave.</summary>
    public void InitBattle()
    {
        var wave = _levelManager.currentEnemyWave;
        if (wave != 1)
            _battleControlManager.DrawCardAfterBattle();
        else
        {
            _battleControlManager.AddStartCost();
            _battleControlManager.DrawCardToStartNum();
            Events.Broadcast(Enum_Event.BattleStatus_FirstBattleStart);
        }
        if (wave == 2)
            Events.Broadcast(Enum_Event.BattleStatus_FirstAdjust);
        Events.Broadcast(Enum_Event.BattleStatus_BattleStart);
    }

    public void Victory() => _battleControlManager.SetTeamOrder(_replayManager.playerTeamNO, ControllerBase.Order.Victory, 10000, 1);

    private void OnFirstLessonsEnd()
    {
        _levelManager.CameraStartBattle();
        _battleControlManager.ChangeState(BattleControlManager.State.FightEnd);
    }

    private void OnLessonsEnd()
    {
        _levelManager.CreateEnemy();
        _battleControlManager.ChangeState(_levelManager.isHaveNextWave() ? BattleControlManager.State.LineUp : BattleControlManager.State.Victory);
    }

    /// <summary>Continues the battle after the lessons that it has waited for.</summary>
    internal void GoOn()
    {
        var after = _afterLessons;
        _afterLessons = null;
        after?.Invoke();
    }

    private void Teach(List<LevelGuildanceFVO> lessons, Action onComplete)
    {
        _afterLessons = onComplete;
        var teacher = RunsScripts ? Lessons : null;
        // Replays show no lessons, but wait at the same points.
        if (lessons.Count > 0 && teacher is not null)
        {
            _replayManager.AddNote(Replay.NoteKind.Wait);
            teacher.CreateStageStartGuildance(lessons, () => _battleControlManager.Steps.Between(EndLessons));
        }
        else if (!_replayManager.TakeWait())
        {
            teacher?.CreateStageStartGuildance(lessons, null);
            GoOn();
        }
    }

    private void EndLessons()
    {
        _replayManager.AddNote(Replay.NoteKind.GoOn);
        GoOn();
    }

    // The first attacks are spread over a second, so that the units don't all attack at once.
    private static void WakeUp(AIController controller)
    {
        controller.ShowUp();
        controller.SetNormalAttackInterval((int)(SafeMath.RandomSN() * 60 / 10000));
        controller.ResetNormalAttack();
    }
}
