using Plume;

/// <summary>Makes and keeps the battle's screen.</summary>
public class BattleUIManager : ManagerBase
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    public BattleUI? battleUI;
    public ResultTest? result;

    private SceneObject? _canvas;
    private CutinUnit? _cutin;
    private List<UIBase> _widgets = [];

    public override void Clear()
    {
        base.Clear();
        _canvas = null;
    }

    public override void Destroy()
    {
        HudWidgets.Release(_widgets);
        var main = battleUI?.main;
        battleUI?.Destroy();
        battleUI = null;
        if (Alive(main))
            main.DestroyNow();
        _cutin?.Destroy();
        _cutin = null;
        if (Alive(result))
        {
            OEF.Instance.Remove(result);
            result.Owner.Destroy();
        }
        result = null;
        ClearPanels();
        base.Destroy();
    }

    public void InitUI()
    {
        battleUI = new BattleUI(InstantiateNewUI("UI/Battle/UI"));
        battleUI.Init();
        _widgets = HudWidgets.Load(battleUI.main);
        _cutin = new CutinUnit(InstantiateNewUI("UI/Battle/Cutin"));
        _cutin.SetActive(false);
        result = InstantiateNewUI("UI/Battle/Result").GetOrAdd<ResultTest>();
        result.SetActive(false);
    }

    /// <summary>A copy of a template on the scene's canvas.</summary>
    public SceneObject InstantiateNewUI(string path)
    {
        if (!Alive(_canvas))
            _canvas = World.Find("Canvas");
        var template = Resources.GetRes<Template>(path) ?? throw new InvalidOperationException($"The battle's screen lacks the template '{path}'.");
        return template.Instantiate(_canvas);
    }

    /// <summary>Hides the mark of the aimed area.</summary>
    public void GameOver(bool isWin) => battleUI?.HideAtkArea();

    // Removes the battle's counters and cut-ins, which lie beside the game's own panels.
    private void ClearPanels()
    {
        if (!Alive(_canvas) || _canvas.Find("UICanvas") is not { } panels)
            return;
        for (var index = panels.ChildCount - 1; index >= 0; index--)
            panels.Children[index].Destroy();
    }
}
