public partial class BattleControlManager
{
    public enum State
    {
        FirstGuildance, FightEnd, StartGuildance, StartFightDelay, Fight, LineUp, TakeTeamCard, Move, Victory,
    }

    public State currentState;

    /// <summary>Set for the battle's screen, which reads and clears it.</summary>
    public bool isFightJustStart;

    /// <summary>Set for the battle's screen, which reads and clears it.</summary>
    public bool isFightJustEnd;

    private Level CurrentLevel => _levelManager.currentLevel!;

    /// <summary>Enters a state, which may lead on to further states before this returns.</summary>
    public void ChangeState(State state)
    {
        currentState = state;
        Steps.ForgetActing();
        switch (state)
        {
            case State.FirstGuildance:
                CurrentLevel.StartFirstGuildence();
                break;
            case State.FightEnd:
                isFightJustEnd = true;
                CurrentLevel.FightEnd();
                _levelManager.bg?.FrontFade(1);
                break;
            case State.LineUp:
                CurrentLevel.LineUp();
                break;
            case State.Move:
                CurrentLevel.MoveStart();
                break;
            case State.StartGuildance:
                CurrentLevel.ExcuteStartGuildance();
                break;
            case State.StartFightDelay:
                _startFightDelayIndex = CurrentLevel.GetEnemyWaveCA(_levelManager.currentEnemyWave - 1).delayFrame;
                if (_startFightDelayIndex < 1)
                    ChangeState(State.Fight);
                _uiManager?.battleUI?.PlayAnimation("BattleUI_IN");
                break;
            case State.Fight:
                _weatherManager?.RemoveAllEnv();
                CurrentLevel.FightStart();
                _levelManager.bg?.FrontFade(0);
                isFightJustStart = true;
                break;
            case State.Victory:
                CurrentLevel.Victory();
                _levelManager.CameraBattleWin();
                _victoryCountdown = _dataManager.battleConfig!.ca.victoryDelay;
                _uiManager?.battleUI?.PlayAnimation("BattleUI_OUT");
                break;
            case State.TakeTeamCard:
                GetTeamCard(_replayManager.playerTeamNO);
                break;
        }
    }

    /// <summary>Goes on once the whole crew has arrived.</summary>
    public void CheckArriveDest(int teamNO)
    {
        if (GetTeamData(teamNO)?.CheckArriveDest() != true)
            return;
        if (currentState == State.LineUp)
            ChangeState(State.Move);
        else if (currentState == State.Move)
            ChangeState(State.StartGuildance);
    }

    private void UpdateState()
    {
        switch (currentState)
        {
            case State.StartGuildance:
                if (CurrentLevel.isStartGuildanceFinish)
                    CurrentLevel.StartGuildanceFinish();
                break;
            case State.StartFightDelay when Steps.IsMoving:
                if (--_startFightDelayIndex < 0)
                    ChangeState(State.Fight);
                break;
            case State.Victory when Steps.IsMoving:
                if (--_victoryCountdown < 0)
                    _levelManager.GameOver(true, true);
                break;
        }
    }
}
