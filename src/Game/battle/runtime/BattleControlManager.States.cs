public partial class BattleControlManager
{
    public enum State
    {
        FirstGuildance, FightEnd, StartGuildance, StartFightDelay, Fight, LineUp, TakeTeamCard, Move, Victory,
    }

    public State currentState;

    /// <summary>A flag for the battle's UI, which resets it.</summary>
    public bool isFightJustStart;

    /// <summary>A flag for the battle's UI, which resets it.</summary>
    public bool isFightJustEnd;

    private Level CurrentLevel => Levels.currentLevel!;

    /// <summary>Enters a state, which may cause further state changes before this returns.</summary>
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
                Levels.bg?.FrontFade(1);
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
                _startFightDelayIndex = CurrentLevel.GetEnemyWaveCA(Levels.currentEnemyWave - 1).delayFrame;
                if (_startFightDelayIndex < 1)
                    ChangeState(State.Fight);
                break;
            case State.Fight:
                Weathers?.RemoveAllEnv();
                CurrentLevel.FightStart();
                Levels.bg?.FrontFade(0);
                isFightJustStart = true;
                break;
            case State.Victory:
                CurrentLevel.Victory();
                Levels.CameraBattleWin();
                _victoryCountdown = Data.battleConfig!.ca.victoryDelay;
                break;
            case State.TakeTeamCard:
                GetTeamCard(Replays.playerTeamNO);
                break;
        }
        Screen?.OnState(state);
    }

    /// <summary>Continues with the next state once the whole crew has arrived.</summary>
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
                    Levels.GameOver(true, true);
                break;
        }
    }
}
