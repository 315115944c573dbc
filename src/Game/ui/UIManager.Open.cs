using Plume;

public partial class UIManager
{
    private static readonly string[] SplitPanels =
    [
        "UI/Squads/Squads", "UI/Home/HomeSafe/HomeSafe", "UI/HomeTrade/HomeTrade", "UI/Home/NewHomeLive",
        "UI/CharacterInfo/weapon/Group_Strengthen", "UI/HomeInvest/HomeInvest", "UI/Trainfactory/HomeCarriageeditor",
        "UI/BP_Quest/BattlePass_Quest", "UI/Home/HomeElectric", "UI/Home/BarStore/BarStore", "UI/HomeBattleCenter/HomeBattleCenter",
        "UI/CharacterInfo/CharacterInfo", "UI/Depot/Depot", "UI/Store/Store", "UI/MainUI/ESC",
    ];

    /// <summary>Opens a panel above the others and passes the parameters to its script.</summary>
    public void Open(string? path, string? parameters = null, Action? callbackConfirm = null, Action? callbackCancel = null, bool isOnLoadingCanvas = false, bool isCloseOtherPanel = false)
    {
        if (CBus.Instance.IsDestroying)
            return;
        _open(path, parameters, true, true, callbackConfirm, callbackCancel, isOnLoadingCanvas, isCloseOtherPanel);
        // Opening a panel ends the announcement at a station.
        if (Sounds is { IsPlayTrainSound: true } && Lua?.IsInStation?.Invoke() == true)
            Sounds.PlaySoundList(null);
    }

    /// <summary>Opens a panel that isn't part of the history, above all others.</summary>
    public void OpenSpecialUI(string path, string? parameters = null, Action? confirm = null, Action? cancel = null)
    {
        if (_panels.TryGetValue(path, out var panel))
            panel.SetActive(true);
        else
            panel = InstantiateNewUI(path, false);
        if (panel is null)
            return;
        panel.Serve(confirm, cancel);
        panel.isSpecial = true;
        Place(panel.Owner, isOnLoadingCanvas: false);
        panel.Deserialize(parameters);
        var order = panel.CurrOrder < 1 && _openPanels.Count > 0
            ? panel.CurrOrder + PanelSortingOrderDefault + PanelSortingOrderOffSet * _openPanels.Count
            : panel.CurrOrder;
        panel.SetCanvasOrder(Math.Clamp(order, PanelSortingOrderMin, PanelSortingOrderMax));
    }

    /// <summary>Instantiates a panel's template; the panel keeps the template loaded.</summary>
    public LuaBehaviour? InstantiateNewUI(string path, bool isLoading)
    {
        var panel = InstantiateAs<LuaBehaviour>(path, isLoading);
        if (panel is not null)
            Resources!.AssignGCKeyByAssetUrl(Mapped(path), ResManager.ResType.Template, panel);
        return panel;
    }

    internal void Keep(string path, LuaBehaviour panel) => _panels[path] = panel;

    private T? InstantiateAs<T>(string path, bool isLoading) where T : Component
    {
        GetCanvas();
        if (Resources!.GetRes<Template>(Mapped(path), useDefaultGCKey: false) is not { } template)
        {
            Log.Error($"UIManager::初始化{path}失败，可能是对应素材尚未加载");
            return null;
        }
        var made = template.Instantiate(uiCanvas);
        made.Name = template.Root.Name;
        var setting = GameSetting.Instance;
        if (made.Rect is { } rect && setting.scaleFactor > 0)
            rect.SizeDelta = setting.safeAreaOrigin.Size / setting.scaleFactor;
        uiCanvas?.SetAsLastSibling();
        if (made.Get<LuaBehaviour>() is { } panel)
        {
            panel.url = path;
            if (!isLoading)
                Keep(path, panel);
        }
        return made.Get<T>();
    }

    private string Mapped(string path) => templateMap?.GetValueOrDefault(path) ?? path;

    private void _open(string? path, string? parameters, bool isAddHistory, bool passesParameters, Action? callbackConfirm, Action? callbackCancel, bool isOnLoadingCanvas, bool isCloseOtherPanel)
    {
        if (RUZUManager.HasBDID("UIManager") && RUZUManager.BDBreak("UIManager", "beforeOpen", this,
            new object?[] { path, parameters, isAddHistory, passesParameters, callbackConfirm, callbackCancel, isOnLoadingCanvas }))
            return;
        if (path is null)
        {
            CloseAllOpenPanel(isAddHistory, null);
            return;
        }
        _closedPanels.Remove(path);
        LuaBehaviour? panel = null;
        if (path != "")
        {
            panel = GetOrMake(path);
            panel.isSpecial = false;
            panel.isCloseOtherPanel |= isCloseOtherPanel;
            Place(panel.Owner, isOnLoadingCanvas);
            if (panel.isInQueue && _currentQueuePanel is { url: var shown })
            {
                if (path != shown)
                    panel.SetActive(false);
                _panelQueue.Enqueue(new(path, parameters, callbackConfirm, callbackCancel));
                return;
            }
            panel.SetActive(true);
            if (panel.isInQueue)
                _currentQueuePanel = new(path, parameters, callbackConfirm, callbackCancel);
        }
        Stack(panel, path, isAddHistory);
        if (panel is null)
        {
            _currentPanel = new("", parameters, callbackConfirm, callbackCancel);
            return;
        }
        List(panel, path, parameters, callbackConfirm, callbackCancel);
        panel.Serve(callbackConfirm, callbackCancel);
        panel.Init();
        PlayBgm(path);
        if (!IsApart(panel))
            _currentPanel = new(path, parameters, callbackConfirm, callbackCancel);
        if (passesParameters)
            panel.Deserialize(parameters);
        else
            panel.ComeBack(parameters);
        HandlePanelSortingOrder();
        panel.Owner.SetAsLastSibling();
        Events?.Broadcast(Enum_Event.OpenPanel, path);
    }

    /// <summary>Plays the music of a panel; most panels have none.</summary>
    private void PlayBgm(string path)
    {
        if (Sounds is not null && Partner.ManagerOrNone<DataManager>()?.uiBgmConfig is { } config)
            Sounds.CreateSound(config.GetBGMID(path), "")?.Play();
    }

    // The panel may have been destroyed in the meantime.
    private LuaBehaviour GetOrMake(string path) =>
        (_panels.TryGetValue(path, out var panel) && Alive(panel) ? panel : InstantiateNewUI(path, false))
        ?? throw new KeyNotFoundException($"There is no panel '{path}'.");

    private void Place(SceneObject panel, bool isOnLoadingCanvas)
    {
        panel.SetParent(isOnLoadingCanvas ? LoadingCanvas : uiCanvas, keepWorld: false);
        Stretch(panel);
    }

    /// <summary>Removes the offsets of a panel that is stretched over its parent.</summary>
    internal static void Stretch(SceneObject panel)
    {
        if (panel.Rect is not { } rect || rect.AnchorMin != Vector2.Zero || rect.AnchorMax != Vector2.One)
            return;
        rect.SizeDelta = Vector2.Zero;
        panel.LocalPosition = Vector3.Zero;
    }

    /// <summary>Closes the open panels, or stores the state of the current one, which stays open below.</summary>
    private void Stack(LuaBehaviour? panel, string path, bool isAddHistory)
    {
        if (panel is not null && IsApart(panel))
            return;
        if (panel is null || panel.isCloseOtherPanel)
            CloseAllOpenPanel(isAddHistory, path);
        else if (_currentPanel is not null)
        {
            if (isAddHistory)
                AddHistory(_currentPanel);
            StoreState(_currentPanel);
        }
    }

    private void List(LuaBehaviour panel, string path, string? parameters, Action? callbackConfirm, Action? callbackCancel)
    {
        if (panel.isTip)
        {
            _tips.Remove(path);
            _tips.Add(path);
            return;
        }
        // Closing a prompt answers it, and the answer may open a panel, which belongs below this one.
        ClearTip();
        _openPanels.Add(RemoveLastOpenPanel(path) ?? new(path, parameters, callbackConfirm, callbackCancel));
    }

    private static bool IsApart(LuaBehaviour panel) => panel.isTip || panel.isGuidePanel || panel.isChild;
}
