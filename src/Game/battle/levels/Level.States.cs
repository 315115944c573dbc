public partial class Level
{
    private const int LastScriptedWave = 3;

    /// <summary>Runs when the lessons that the battle waits for are over.</summary>
    private Action? _afterLessons;

    // A stored battle runs without scripts: they would wait for a player.
    private bool RunsScripts => _isUseScript && !_replayManager.isReplay;

    private EnemyWaveCA CurrentWave => GetEnemyWaveCA(_levelManager.currentEnemyWave - 1);

    /// <summary>Brings the crew onto the lane, with their cards.</summary>
    public virtual void InitLevel()
    {
        CreatePlayerRole();
        if (ca.saleLevelType == "Core")
            _battleUIManager?.battleUI?.coreBuff?.InitCoreBuffView();
    }

    public virtual void CreatePlayerRole()
    {
        var crew = _replayManager.replay.unitInfoListTeam1;
        for (var index = 0; index < crew.Count && index < GameSetting.Instance.teamRoleNum; index++)
            _unitManager.CreatePlayer(crew[index], Enum_Unit.Side.Team1, 0, 0, 0, 10000, 10000, 10000, -1, true);
        _battleControlManager.InitUnitSkill();
        _battleControlManager.SortRole();
        _battleControlManager.InitTeamAttribute();
        _eventManager.Broadcast(Enum_Event.CombineCard_InitCardsOver);
        if (_battleUIManager?.battleUI is not { } hud)
            return;
        hud.InitCardView();
        Partner.ManagerOrNone<UIManager>()?.Open("UI/Battle/TestLevel", _replayManager.isBattleTest ? """{"isHide":false}""" : """{"isHide":true}""");
    }

    /// <summary>Starts the battle at the first call.</summary>
    public void StartBattle()
    {
        if (_isBattleStart)
            return;
        _isBattleStart = true;
        _battleControlManager.ChangeState(BattleControlManager.State.FirstGuildance);
    }

    public void StartFirstGuildence() => Teach(ca.guildanceListZero, OnFirstGuildenceEnd);

    /// <summary>Cleans up after a fight, then calls the next wave.</summary>
    public void FightEnd()
    {
        var crew = _unitManager.GetUnitList((int)Enum_Unit.SelfMask.Team1);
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
            _eventManager.Broadcast(Enum_Event.BattleStatus_BattleEnd);
        _battleControlManager.SetBulletTimeActive(false);
        Teach(wave is > 0 and <= LastScriptedWave ? CurrentWave.finishGuildanceList : [], OnGuildanceFinish);
    }

    /// <summary>Lines up the living crew behind the first of them.</summary>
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

    /// <summary>Sends the crew to the next fight.</summary>
    public void MoveStart()
    {
        var destination = _levelManager.GetFightAreaCenterX_SN();
        foreach (var unit in _unitManager.GetUnitList((int)Enum_Unit.SelfMask.Team1))
            unit.controller?.SetOrder(ControllerBase.Order.MoveTo, destination - unit.controller.teamDis_SN, unit.y_SN);
        _battleControlManager.CheckArriveDest(_replayManager.playerTeamNO);
        if (_levelManager.currentEnemyWave == 1)
            _levelManager.GameStart();
        else if (_cameraManager is { } camera)
            camera.SetPosition(destination / 10000, camera.mainCameraOriginPosition.y, camera.mainCameraOriginPosition.z, true, 6);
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
        // The entrance of a unit may summon others, which join the list.
        var crew = _unitManager.GetUnitList((int)Enum_Unit.SelfMask.Team1);
        for (var index = 0; index < crew.Count; index++)
        {
            if (!crew[index].isAlive || crew[index].controller is not { } controller)
                continue;
            controller.SetOrder(ControllerBase.Order.Null, 0, 1);
            WakeUp(controller);
        }
        var foes = _unitManager.GetUnitList((int)Enum_Unit.SelfMask.Team2);
        for (var index = 0; index < foes.Count; index++)
            if (foes[index].controller is { } controller)
                WakeUp(controller);
        InitBattle();
        if (RunsScripts)
            _guildanceManager?.CreateStageStartGuildance(CurrentWave.goingGuildanceList, null);
    }

    /// <summary>Deals energy and cards for the wave that begins.</summary>
    public void InitBattle()
    {
        var wave = _levelManager.currentEnemyWave;
        if (wave != 1)
            _battleControlManager.DrawCardAfterBattle();
        else
        {
            _battleControlManager.AddStartCost();
            _battleControlManager.DrawCardToStartNum();
            _eventManager.Broadcast(Enum_Event.BattleStatus_FirstBattleStart);
        }
        if (wave == 2)
            _eventManager.Broadcast(Enum_Event.BattleStatus_FirstAdjust);
        _eventManager.Broadcast(Enum_Event.BattleStatus_BattleStart);
    }

    public void Victory() => _battleControlManager.SetTeamOrder(_replayManager.playerTeamNO, ControllerBase.Order.Victory, 10000, 1);

    private void OnFirstGuildenceEnd()
    {
        _levelManager.CameraStartBattle();
        _battleControlManager.ChangeState(BattleControlManager.State.FightEnd);
    }

    private void OnGuildanceFinish()
    {
        _levelManager.CreateEnemy();
        _battleControlManager.ChangeState(_levelManager.isHaveNextWave() ? BattleControlManager.State.LineUp : BattleControlManager.State.Victory);
    }

    /// <summary>Continues after the lessons that the battle has waited for.</summary>
    internal void GoOn()
    {
        var after = _afterLessons;
        _afterLessons = null;
        after?.Invoke();
    }

    private void Teach(List<LevelGuildanceFVO> lessons, Action onComplete)
    {
        _afterLessons = onComplete;
        var teacher = RunsScripts ? _guildanceManager : null;
        // A replay shows no lessons, but waits as long as the battle did.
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

    // First attacks are spread over a second, so that the units don't all strike at once.
    private static void WakeUp(AIController controller)
    {
        controller.ShowUp();
        controller.SetNormalAttackInterval((int)(SafeMath.RandomSN() * 60 / 10000));
        controller.ResetNormalAttack();
    }
}
