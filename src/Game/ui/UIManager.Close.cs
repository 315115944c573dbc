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
        if (!CloseQueuePanel(path) && (_openPanelList.Count == 0 || isCurrent))
            GoBack(isInvokeInit, 1);
    }

    public void CloseTip(string path)
    {
        CloseUI(path, true);
        _tipList.Remove(path);
        CloseQueuePanel(path);
    }

    /// <summary>Closes the newest tip.</summary>
    public void CloseTip()
    {
        if (_tipList.Count > 0)
            CloseTip(_tipList[^1]);
    }

    public void CloseSpecialUI(string path)
    {
        var panel = _uiDic[path];
        if (!panel.IsActiveAndEnabled)
            return;
        Resources?.ReleaseGCKey(panel);
        panel.Close(false);
    }

    /// <summary>Closes the current panel and opens the one that is the given number of steps back in the history.</summary>
    public void GoBack(bool isInvokeInit = true, int num = 1)
    {
        // Some scenes have nothing open but tips.
        if (_currentPanel is not { url: var current })
            return;
        if (_uiDic.TryGetValue(current, out var panel))
        {
            foreach (var child in panel.children?.ToArray() ?? [])
                CloseUI(child, false);
            CloseUI(current, false);
        }
        if (CloseQueuePanel(current))
            return;
        if (num < 1 || _historyStack.Count < num)
        {
            GoHome();
            return;
        }
        OpenPanelVO entry;
        do
            entry = _historyStack.Pop();
        while (--num > 0);
        Reopen(entry, isInvokeInit);
        while (entry.continueGoBack && _historyStack.TryPop(out entry!))
            Reopen(entry, isInvokeInit);
    }

    /// <summary>Opens the home page and clears the history.</summary>
    public void GoHome()
    {
        _isGomeHome = true;
        _homeBeforePanelName = _currentPanel?.url;
        Open(_homePage);
        _historyStack.Clear();
        _isGomeHome = false;
    }

    /// <summary>Adds a panel to the history.</summary>
    public void SetHistory(string path, string? initParams, Action? confirm, Action? cancel) =>
        _historyStack.Push(GetOpenPanel(path) ?? new(path, initParams, confirm, cancel));

    private void Reopen(OpenPanelVO entry, bool isInvokeInit) =>
        _open(entry.url, entry.initParms, false, isInvokeInit, entry.callbackCanfirm, entry.callbackCancel, false, false);

    private void CloseUI(string path, bool isAddHistory)
    {
        if (!_uiDic.TryGetValue(path, out var panel))
            return;
        if (GetOpenPanel(path) is { } entry)
        {
            if (_historyStack.TryPeek(out var top) && top == entry)
                _historyStack.Pop();
            if (isAddHistory)
                AddHistory(entry);
            AddUIParams(entry);
        }
        if (!panel.isInited)
            return;
        if (!panel.isTip)
            ClearTip();
        panel.Close(_isGomeHome && path != _homeBeforePanelName);
        RemoveLastOpenPanel(path);
    }

    // Panels that were closed together are reopened together, so all but the first are marked.
    private void CloseAllOpenPanel(bool isAddHistory, string? exception)
    {
        _panelQueue.Clear();
        _currentQueuePanel = null;
        exception ??= "";
        var spared = _uiDic.GetValueOrDefault(exception)?.children;
        var count = 0;
        for (var index = _openPanelList.Count - 1; index >= 0; index--)
        {
            if (index >= _openPanelList.Count)
                continue;
            var entry = _openPanelList[index];
            if (entry.url == exception || spared?.Contains(entry.url) == true)
                continue;
            if (_uiDic.GetValueOrDefault(entry.url) is { isGoBack: true } && ++count > 1)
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

    private void ClearTip()
    {
        for (var index = _tipList.Count - 1; index >= 0; index--)
            if (index < _tipList.Count)
                CloseTip(_tipList[index]);
        _tipList.Clear();
    }

    private void AddHistory(OpenPanelVO entry)
    {
        if (_uiDic.GetValueOrDefault(entry.url) is { isGoBack: true })
            _historyStack.Push(entry);
    }

    private void AddUIParams(OpenPanelVO entry)
    {
        if (_uiDic.TryGetValue(entry.url, out var panel))
            entry.initParms = panel.SerializeHistory();
    }

    private OpenPanelVO? GetOpenPanel(string path) => _openPanelList.FindLast(entry => entry.url == path);

    private OpenPanelVO? RemoveLastOpenPanel(string path)
    {
        var index = _openPanelList.FindLastIndex(entry => entry.url == path);
        if (index < 0)
            return null;
        var entry = _openPanelList[index];
        _openPanelList.RemoveAt(index);
        return entry;
    }
}
