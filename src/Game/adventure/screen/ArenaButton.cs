namespace Adv;

/// <summary>Lets a button of the arena's screen, or a key, do something.</summary>
public class ArenaButton : Component
{
    private bool isHeld;

    /// <summary>Whether the press that will be released was one for the arena: a question may have taken it.</summary>
    private bool isBegun;
    private bool wasOpen;

    public ArenaDeed deed { get; set; }

    public Key key { get; set; }

    /// <summary>Shows while the player is about this.</summary>
    public SceneObject? chosen { get; set; }

    /// <summary>What the button says while a fish bites, and at all other times.</summary>
    public SceneObject? bite { get; set; }

    public SceneObject? noBite { get; set; }

    private static GameManager? Game => GameManager.Inst;

    // Nothing answers while cards are on offer.
    private static bool IsOpen => !OEF.Instance.isSysPause;

    protected override void OnCreated()
    {
        if (Get<HoldButton>() is { } hold)
        {
            hold.PointDown += Press;
            hold.PointUp += Release;
        }
        else if (Get<Button>() is { } button)
            button.StateChanged += Follow;
    }

    protected override void OnFrame()
    {
        // The key that closes a question doesn't ask the next one.
        if (key != Key.None && wasOpen && Input.KeyPressed(key))
            Press();
        if (key != Key.None && Input.KeyReleased(key))
            Release();
        wasOpen = IsOpen;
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
        if (state == ControlState.Pressed == isHeld)
            return;
        isHeld = !isHeld;
        if (isHeld)
            Press();
        else
            Release();
    }

    private void Press()
    {
        if (!IsOpen || Game is not { c_player: { } player } game)
            return;
        isBegun = true;
        if (player.isDeath && deed < ArenaDeed.Leave)
            return;
        switch (deed)
        {
            case ArenaDeed.Catch:
                player.ChangeMode(enModeType.creature);
                game.SetCaptureMode();
                break;
            case ArenaDeed.Fight or ArenaDeed.Fish:
                player.ChangeMode(ModeOf(deed)!.Value);
                break;
            case ArenaDeed.Dig:
                var isDigging = player.curMode is MineMode;
                player.ChangeMode(enModeType.attack);
                if (!isDigging)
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

    private static void Leave(LevelManager? level)
    {
        if (level is { isResultShown: true })
            level.GoMain();
        else
            CBus.Instance.luaEnv?.Run("Arena.AskToLeave()", nameof(Leave));
    }

    private void Release()
    {
        var isMeant = isBegun;
        isBegun = false;
        if (!isMeant || !IsOpen || Game is not { c_player: { } player } game)
            return;
        if (deed == ArenaDeed.Throw && player is { isDeath: false, curMode: CaptureMode })
            game.OnReleaseThrow();
        else if (deed == ArenaDeed.Leave)
            Leave(player.levelManager);
        else if (deed == ArenaDeed.Stay)
            player.levelManager?.CloseRevival();
        else if (deed == ArenaDeed.Again)
            game.ChangeScene();
    }
}
