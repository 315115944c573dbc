public partial class BattleControlManager
{
    /// <summary>Whether the player has left the battle, as its result says.</summary>
    internal bool HasLeft
    {
        get => currentPlayerTeamData?.battleData?.battleResult.isExitBattle == true;
        private set
        {
            if (currentPlayerTeamData?.battleData is { } data)
                data.battleResult.isExitBattle = value;
        }
    }

    private void FollowRecord()
    {
        while (Steps.CanGoOn && Replays.TakeNote(_battleFrame) is { } note)
            Repeat(note);
        while (Replays.IsCurrentFrameHasOperation(_battleFrame))
        {
            var log = Replays.GetNextOL();
            // The replay contains the player's choice, so it doesn't wait for one.
            if (log.getTeamCardIndex >= 0)
                Pause(false);
            QueueOperations(log);
        }
    }

    private void Repeat(in Replay.Note note)
    {
        switch (note.Kind)
        {
            case Replay.NoteKind.Order:
                (Partner.Factory<GuildanceOrderFactory>().Produce(note.Value) as BattleOrder)?.Change();
                break;
            case Replay.NoteKind.FoundCard:
                TakeFoundCard(note.Value);
                break;
            case Replay.NoteKind.GoOn:
                CurrentLevel.GoOn();
                break;
            case Replay.NoteKind.End:
                HasLeft = note.Second == 1;
                Levels.GameOver(note.Value == 1, true);
                break;
        }
    }
}
