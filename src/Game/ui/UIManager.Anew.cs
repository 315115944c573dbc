public partial class UIManager
{
    /// <summary>Makes every panel anew, in what has changed for all of them; what was open opens again as it was.</summary>
    public void OpenAnew()
    {
        var open = _openPanelList.ToArray();
        ClearTip();
        foreach (var entry in open)
        {
            var before = entry.initParms;
            AddUIParams(entry);
            // A script that keeps nothing begins as it did.
            if (entry.initParms == "")
                entry.initParms = before;
        }
        foreach (var (path, panel) in _uiDic.ToArray())
        {
            if (Alive(panel) && panel.isInited && panel.Owner.ActiveSelf)
                panel.Close(true);
            DestroyTemplate(path);
        }
        _panelNamesToDispose.Clear();
        _currentQueuePanel = null;
        foreach (var entry in open)
            _open(entry.url, entry.initParms, false, true, entry.callbackCanfirm, entry.callbackCancel, false, false);
    }
}
