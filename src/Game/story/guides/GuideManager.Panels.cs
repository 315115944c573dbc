/// <summary>Lessons that start when a panel opens, and functions for steps in scripts.</summary>
public partial class GuideManager
{
    private static EventManager? Events => Partner.ManagerOrNone<EventManager>();

    private readonly List<string> _guidePanelList = [];
    private readonly Dictionary<int, int> _clientGuideIdToGuideId = [];
    private readonly Dictionary<string, SortedSet<int>> _clientGuideUINameToIds = [];
    private Guide? _clientOnlyGuide;
    private bool _isAddOpenPanelListener;

    /// <summary>While this is held, buttons play their sound and do nothing else.</summary>
    internal Holders ButtonLock { get; } = new();

    /// <summary>Whether all buttons are disabled. All callers that set this flag count as one holder.</summary>
    public bool isForbidBtnClick
    {
        get => ButtonLock.Any;
        set => ButtonLock.Set(this, value);
    }

    public void SetForbidBtnClick(bool isForbid) => isForbidBtnClick = isForbid;

    public bool GetForbidBtnClick() => isForbidBtnClick;

    public void ClearClientGuide()
    {
        _clientOnlyGuide?.Recycle();
        _clientOnlyGuide = null;
    }

    /// <summary>Starts a lesson that isn't in the list.</summary>
    public bool ExecuteClientOnlyGuide(int guideId)
    {
        if (_currentGuide is { isRunning: true })
            return false;
        ClearClientGuide();
        _clientOnlyGuide = (Guide?)GuideRecords?.Produce(guideId);
        if (_clientOnlyGuide?.ExcuteTest() != true)
        {
            ClearClientGuide();
            return false;
        }
        _clientOnlyGuide.ExcuteOrder();
        return true;
    }

    /// <summary>Sets which lessons start with which panels, and the numbers by which scripts refer to them.</summary>
    public void SetPanelTriggerGuideInfo(int[] ids, string[] uiNames, int[] guideIds)
    {
        if (_isAddOpenPanelListener || ids.Length == 0 || ids.Length != uiNames.Length || ids.Length != guideIds.Length)
            return;
        for (var i = 0; i < ids.Length; i++)
        {
            _clientGuideIdToGuideId[ids[i]] = guideIds[i];
            _clientGuideUINameToIds.GetNewIfNo(uiNames[i]).Add(ids[i]);
        }
        Events?.AddListener<string>(Enum_Event.OpenPanel, PanelTriggerGuide);
        // Many panels open behind the loading screen, where the player couldn't see their lessons.
        Events?.AddListener(Enum_Event.CloseLoading, TriggerForOpenPanel);
        _isAddOpenPanelListener = true;
    }

    public void PanelTriggerGuide(string url)
    {
        // Lessons in the list take precedence.
        if (_clientOnlyGuide is { isFinish: false } || _currentGuide?.ca.triggerPanelName == url && _currentGuide.ExcuteTest())
            return;
        if (_clientGuideUINameToIds.TryGetValue(url, out var ids))
            ids.Any(id => _clientGuideIdToGuideId.TryGetValue(id, out var guide) && ExecuteClientOnlyGuide(guide));
    }

    /// <summary>Called when a lesson is completed; the panel's next one may start.</summary>
    public void CompletePanelTriggerGuideId(int id)
    {
        _clientGuideIdToGuideId.Remove(id);
        if (_clientGuideUINameToIds.FirstOrDefault(entry => entry.Value.Contains(id)) is not { Key: { } panel, Value: var ids })
            return;
        ids.Remove(id);
        if (ids.Count > 0)
            PanelTriggerGuide(panel);
        else if (_clientGuideUINameToIds.Remove(panel) && _clientGuideUINameToIds.Count == 0)
            RemoveTriggerPanelEvent();
    }

    /// <summary>Disables all buttons of a panel but one.</summary>
    /// <returns>True when the panel isn't open.</returns>
    public bool SetGuide(string panel, string buttonName, Action callback)
    {
        if (UI?.GetPanel(panel) is not { } open)
            return true;
        open.IsGuide = true;
        open.SetAllGuideFunction(buttonName, callback);
        _guidePanelList.Add(panel);
        return false;
    }

    /// <summary>Enables all buttons again.</summary>
    public void StopPanelGuide()
    {
        foreach (var panel in _guidePanelList)
            UI?.GetPanel(panel)?.StopGuide();
        _guidePanelList.Clear();
    }

    /// <summary>An object on a panel; the names in its path are separated by ".".</summary>
    public SceneObject? GetPanelUI(string panel, string nodePath) => UI?.GetPanel(panel)?.Owner.Find(nodePath.Replace('.', '/'));

    public bool GetPanelUINodeIsActivated(string panel, string nodePath) => GetPanelUI(panel, nodePath) is { Active: true };

    public bool IsPanelTipOrPop(string url) => UI?.GetPanel(url) is { } panel && (panel.isTip || panel.isInQueue);

    /// <summary>Disables or enables the scrolling of a list.</summary>
    public void CloseUIDrag(string panel, string node, bool isClose)
    {
        if (GetPanelUI(panel, node)?.Get<ScrollView>() is { } list)
            list.Enabled = !isClose;
    }

    public void ClosePanel(string panel, bool isInit) => UI?.GetPanel(panel)?.CloseUI(isInit);

    public void BlocksRaycasts(string panel, bool isActive)
    {
        if (UI?.GetPanel(panel)?.Owner.Get<CanvasGroup>() is { } group)
            group.CatchesPointer = isActive;
    }

    public void Delay(float seconds, ScriptFunction luaFunction) => TweenTools.Delay(seconds, () => luaFunction.Call());

    private void TriggerForOpenPanel() => PanelTriggerGuide(UI?.GetCurrentPanelURL() ?? "");

    private void RemoveTriggerPanelEvent()
    {
        Events?.RemoveListenersOf(this);
        _isAddOpenPanelListener = false;
        _clientGuideIdToGuideId.Clear();
        _clientGuideUINameToIds.Clear();
    }
}
