using System.Collections;

namespace Adv;

/// <summary>The end of a level: its door, the offer of a revival, and the result.</summary>
public class LevelManager : Component
{
    /// <summary>For how long the player's fall is seen before the result covers it.</summary>
    private const float FallTime = 0.9f;

    private Routine? _countdown;

    public bool showRandomSkill;
    public bool autoOpenDoor;
    public SceneObject? randomSkill;
    public bool isBoss;
    public Animator? door;
    public Image? cross;
    public CanvasGroup? panelRevival;
    public Label? textCountRevival;
    public SceneObject? panelResult;
    public bool isOver;

    /// <summary>The text with which the result shows the level.</summary>
    public int _txtId;

    /// <summary>Whether the result is on the screen, or follows the fall.</summary>
    public bool isResultShown { get; private set; }

    /// <summary>No skills are learned any more: the result is on the screen, or the player is leaving.</summary>
    public bool isRunOver => isResultShown || PlayerDataManager.Inst is null;

    protected override void OnStarted()
    {
        door = World.Find("door")?.Get<Animator>();
        cross = World.Find("Loading")?.Get<Image>();
        panelRevival = World.Find("RebornPanel")?.Get<CanvasGroup>();
        textCountRevival = panelRevival?.Owner.Find("倒數秒數")?.Get<Label>();
        panelResult = World.Find("ResultPanel");
        if (panelResult?.GetBelow<Button>(includeInactive: true) is { } button)
            button.Clicked += BackToMenu;
        if (autoOpenDoor)
            Tweens.After(6, OpenDoor, this);
    }

    /// <summary>Shows the result and pauses the arena.</summary>
    public void ShowResult()
    {
        if (!Alive(panelResult))
            return;
        isResultShown = true;
        OEF.Instance.sysPause.Set(this, true);
        randomSkill?.SetActive(false);
        // It covers the controls at once.
        panelResult.Get<CanvasGroup>()?.CatchesPointer = true;
        Tweens.After(GameManager.Inst?.c_player is { isDeath: true } ? FallTime : 0, ShowPanel, this);
        if (panelResult.Find("關卡名稱")?.Get<Label>() is { } title)
            title.Text = Arena.Words(_txtId, "LV：{0}", PlayerDataManager.Inst?.level ?? 0);
    }

    public void CountDownRevival()
    {
        _countdown?.Stop();
        _countdown = StartRoutine(CountDown());
    }

    public void CloseRevival()
    {
        _countdown?.Stop();
        Show(panelRevival, false);
    }

    /// <summary>Leaves the arena for the platform, unless a new run begins already.</summary>
    public void GoMain()
    {
        if (PlayerDataManager.Inst is null)
            return;
        PlayerDataManager.Inst = null;
        World.Find("data")?.Destroy();
        CBus.Instance.luaEnv?.Run("Arena.Leave()", nameof(GoMain));
    }

    public void PassLevel()
    {
        if (isOver)
            return;
        isOver = true;
        foreach (var item in World.FindAll<Item>())
            item.pass = true;
        Tweens.After(1, PassLevelLogic, this);
    }

    public void PassLevelLogic()
    {
        ShowRandomSkill();
        OpenDoor();
    }

    private static void Show(CanvasGroup? panel, bool isShown)
    {
        if (Alive(panel))
            (panel.Alpha, panel.Interactable, panel.CatchesPointer) = (isShown ? 1 : 0, isShown, isShown);
    }

    private void ShowPanel()
    {
        Show(panelResult?.Get<CanvasGroup>(), true);
        panelResult?.Get<Animator>()?.SetTrigger("結算畫面觸發");
    }

    private void OpenDoor()
    {
        door?.SetTrigger("開門");
        GameManager.Inst?.door?.SetActive(true);
    }

    private void ShowRandomSkill()
    {
        if (showRandomSkill && !isRunOver)
            randomSkill?.SetActive(true);
    }

    // Kept for callers by name; the result panel's script leaves the arena.
    private void BackToMenu() { }

    private IEnumerator CountDown()
    {
        Show(panelRevival, true);
        for (var left = 1; left >= 0; left--)
        {
            if (Alive(textCountRevival))
                textCountRevival.Text = $"{left}";
            yield return Wait.For(1);
        }
        Show(panelRevival, false);
        GoMain();
    }
}
