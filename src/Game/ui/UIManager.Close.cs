using Plume;

public partial class UIManager
{
    /// <summary>Closes a panel, by default the current one. Goes back in the history if that was the current one or no other panel is open.</summary>
    public void ClosePanel(bool isInvokeInit = true, string path = "")
    {
        if (path == "")
            path = _currentPanel!.url;
        var isCurrent = path == _currentPanel?.url;
        CloseUI(path, false);
        if (!CloseQueuePanel(path) && (_openPanels.Count == 0 || isCurrent))
            GoBack(isInvokeInit, 1);
    }

    public void CloseTip(string path)
    {
        CloseUI(path, true);
        _tips.Remove(path);
        CloseQueuePanel(path);
    }

    /// <summary>Closes the newest tip.</summary>
    public void CloseTip()
    {
        if (_tips.Count > 0)
            CloseTip(_tips[^1]);
    }

    public void CloseSpecialUI(string path)
    {
        // It keeps its template loaded as long as it is in the cache, as any other panel does.
        if (_panels[path] is { IsActiveAndEnabled: true } panel)
            panel.Close(false);
    }

    /// <summary>Closes the current panel and opens the one that is the given number of steps back in the history.</summary>
    public void GoBack(bool isInvokeInit = true, int steps = 1)
    {
        // Some scenes have nothing open but tips.
        if (_currentPanel is not { url: var current })
            return;
        if (_panels.TryGetValue(current, out var panel))
        {
            foreach (var child in panel.children?.ToArray() ?? [])
                CloseUI(child, false);
            CloseUI(current, false);
        }
        if (CloseQueuePanel(current))
            return;
        if (steps < 1 || _history.Count < steps)
        {
            GoHome();
            return;
        }
        OpenPanelVO entry;
        do
            entry = _history.Pop();
        while (--steps > 0);
        Reopen(entry, isInvokeInit);
        while (entry.continueGoBack && _history.TryPop(out entry!))
            Reopen(entry, isInvokeInit);
    }

    /// <summary>Opens the home page and clears the history.</summary>
    public void GoHome()
    {
        _isGoingHome = true;
        _homeBeforePanelName = _currentPanel?.url;
        try
        {
            Open(_homePage);
        }
        finally
        {
            _history.Clear();
            _isGoingHome = false;
        }
    }

    /// <summary>Adds a panel to the history.</summary>
    public void SetHistory(string path, string? parameters, Action? confirm, Action? cancel) =>
        _history.Push(GetOpenPanel(path) ?? new(path, parameters, confirm, cancel));

    private void Reopen(OpenPanelVO entry, bool isInvokeInit) =>
        _open(entry.url, entry.initParms, false, isInvokeInit, entry.callbackCanfirm, entry.callbackCancel, false, false);

    private void CloseUI(string path, bool isAddHistory)
    {
        if (!_panels.TryGetValue(path, out var panel))
            return;
        if (GetOpenPanel(path) is { } entry)
        {
            if (_history.TryPeek(out var top) && top == entry)
                _history.Pop();
            if (isAddHistory)
                AddHistory(entry);
            StoreState(entry);
        }
        if (!panel.isInited)
            return;
        if (!panel.isTip)
            ClearTip();
        panel.Close(_isGoingHome && path != _homeBeforePanelName);
        RemoveLastOpenPanel(path);
    }

    // Panels that were closed together are reopened together, so all but the first are marked.
    private void CloseAllOpenPanel(bool isAddHistory, string? exception)
    {
        _panelQueue.Clear();
        _currentQueuePanel = null;
        exception ??= "";
        var spared = _panels.GetValueOrDefault(exception)?.children;
        var count = 0;
        for (var index = _openPanels.Count - 1; index >= 0; index--)
        {
            if (index >= _openPanels.Count)
                continue;
            var entry = _openPanels[index];
            if (entry.url == exception || spared?.Contains(entry.url) == true)
                continue;
            if (_panels.GetValueOrDefault(entry.url) is { isGoBack: true } && ++count > 1)
                entry.continueGoBack = true;
            CloseUI(entry.url, isAddHistory);
        }
    }

    /// <summary>Opens the next panel in the queue if the closed one came from there.</summary>
    private bool CloseQueuePanel(string path)
    {
        if (_currentQueuePanel?.url != path)
            return false;
        _currentQueuePanel = null;
        if (!_panelQueue.TryDequeue(out var next))
            return false;
        _open(next.url, next.initParms, false, true, next.callbackCanfirm, next.callbackCancel, false, false);
        return true;
    }

    // A tip from the queue may open in place of a closed one, and stays.
    private void ClearTip()
    {
        for (var index = _tips.Count - 1; index >= 0; index--)
            if (index < _tips.Count)
                CloseTip(_tips[index]);
    }

    private void AddHistory(OpenPanelVO entry)
    {
        if (_panels.GetValueOrDefault(entry.url) is { isGoBack: true })
            _history.Push(entry);
    }

    private void StoreState(OpenPanelVO entry)
    {
        if (_panels.TryGetValue(entry.url, out var panel))
            entry.initParms = panel.SerializeHistory();
    }

    private OpenPanelVO? GetOpenPanel(string path) => _openPanels.FindLast(entry => entry.url == path);

    private OpenPanelVO? RemoveLastOpenPanel(string path)
    {
        var index = _openPanels.FindLastIndex(entry => entry.url == path);
        if (index < 0)
            return null;
        var entry = _openPanels[index];
        _openPanels.RemoveAt(index);
        return entry;
    }
}
