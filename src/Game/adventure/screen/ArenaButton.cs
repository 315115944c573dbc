namespace Adv;

/// <summary>Connects a button of the arena's screen, or a key, with an action.</summary>
public class ArenaButton : Component
{
    private bool _isHeld;

    /// <summary>Whether the arena received the current press; a dialog may have received it instead.</summary>
    private bool _isBegun;

    public ArenaDeed deed { get; set; }

    public Key key { get; set; }

    /// <summary>Shown while the player is in the button's mode.</summary>
    public SceneObject? chosen { get; set; }

    /// <summary>The button's labels while a fish bites, and at all other times.</summary>
    public SceneObject? bite { get; set; }

    public SceneObject? noBite { get; set; }

    private static GameManager? Game => GameManager.Inst;

    // The controls are disabled while skill cards are on offer.
    private static bool IsOpen => !OEF.Instance.isSysPause;

    protected override void OnCreated()
    {
        if (Get<HoldButton>() is { } hold)
        {
            hold.PointDown += Press;
            hold.PointUp += Release;
        }
        else if (Get<Button>() is { } button)
        {
            button.StateChanged += Follow;
            button.Clicked += GoOut;
        }
    }

    protected override void OnFrame()
    {
        if (key != Key.None && Input.KeyPressed(key) && !PointerEvents.IsTyping)
            Press();
        if (key != Key.None && Input.KeyReleased(key))
            Release();
        chosen?.SetActive(Game?.c_player?.curMode?.ModeType == ModeOf(deed));
        var isBiting = Game?.c_player?.curMode is FishMode { curMode: enFishMode.catchFish };
        bite?.SetActive(isBiting);
        noBite?.SetActive(!isBiting);
    }

    private static enModeType? ModeOf(ArenaDeed deed) => deed switch
    {
        ArenaDeed.Fight => enModeType.attack,
        ArenaDeed.Catch => enModeType.creature,
        ArenaDeed.Fish => enModeType.fish,
        _ => null,
    };

    private void Follow(ControlState state)
    {
        if (state == ControlState.Pressed == _isHeld)
            return;
        _isHeld = !_isHeld;
        if (_isHeld)
            Press();
        else
            Release();
    }

    private void Press()
    {
        if (!IsOpen || Game is not { c_player: { isDeath: false } player } game)
            return;
        _isBegun = true;
        switch (deed)
        {
            case ArenaDeed.Catch:
                player.ChangeMode(enModeType.creature);
                game.SetCaptureMode();
                break;
            case ArenaDeed.Fight or ArenaDeed.Fish:
                player.ChangeMode(ModeOf(deed)!.Value);
                break;
            // A second press doesn't end the digging; the button for fighting does.
            case ArenaDeed.Dig when player.curMode is not MineMode:
                player.ChangeMode(enModeType.attack);
                game.SetMineMode();
                break;
            case ArenaDeed.Cast:
                game.FishButton();
                break;
            case ArenaDeed.Throw:
                game.OnClickThrow();
                break;
        }
    }

    // The buttons that leave the arena work whenever they can be clicked, also while it is paused behind them.
    private void GoOut()
    {
        if (Game is not { c_player.levelManager: { } level } game)
            return;
        if (deed == ArenaDeed.Stay)
            level.CloseRevival();
        else if (deed == ArenaDeed.Again)
            game.ChangeScene();
        else if (deed == ArenaDeed.Leave && level.isResultShown)
            level.GoMain();
        else if (deed == ArenaDeed.Leave)
            CBus.Instance.luaEnv?.Run("Arena.AskToLeave()", nameof(GoOut));
    }

    private void Release()
    {
        var isMeant = _isBegun;
        _isBegun = false;
        if (isMeant && IsOpen && deed == ArenaDeed.Throw && Game is { c_player: { isDeath: false, curMode: CaptureMode } } game)
            game.OnReleaseThrow();
    }
}
