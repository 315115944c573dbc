public partial class BattleControlManager
{
    private const float LongestBattle = 1200;

    /// <summary>The owner of the pause until the player has answered, so that the end of another pause doesn't lift it.</summary>
    private readonly object _prompt = new();

    /// <summary>Seconds since the battle began, pauses included.</summary>
    public float timer;

    /// <summary>Runs during pauses, too: a timeout ends abandoned battles after twenty minutes.</summary>
    public void UpdateCantPause()
    {
        Steps.CatchUp();
        if (Link is { IsConnected: true } and not { airSwitch_sendFrameState: 0 })
            Link.sendFrameState();
        if (levelKey is null || Levels.IsGameOver)
            return;
        timer += Clock.Delta;
        if (timer < LongestBattle)
            return;
        levelKey = null;
        OEF.Instance.sysPause.Set(_prompt, true);
        Partner.ManagerOrNone<LuaManager>()?.OnPromptConfirmOnly?.Invoke("80601508", "80601498", GiveUp, false, false);
    }

    private void GiveUp()
    {
        GetTeamData(Replays.playerTeamNO)?.battleData?.RecordBattleFlow(BattleFlow.isExitBattle, 1, false);
        Levels.GameOver(false, true);
    }
}
