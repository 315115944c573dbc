public partial class UIManager
{
    /// <summary>Destroys all panels and reopens the open ones in their present state, to apply a change that affects all of them.</summary>
    public void OpenAnew()
    {
        // Guides come last, since they point at other panels.
        var open = _openPanels.OrderBy(entry => _panels.GetValueOrDefault(entry.url) is { isGuidePanel: true }).ToArray();
        ClearTip();
        foreach (var entry in open)
        {
            var before = entry.initParms;
            StoreState(entry);
            // If a script serialises no state, its panel gets the original parameters again.
            if (entry.initParms == "")
                entry.initParms = before;
        }
        // A panel that closes may close others, so they are all there until the last one has closed.
        foreach (var panel in _panels.Values.ToArray())
            if (Alive(panel) && panel is { isInited: true, IsClosed: false, Owner.ActiveSelf: true })
                panel.Close(true);
        foreach (var path in _panels.Keys.ToArray())
            DestroyTemplate(path);
        _closedPanels.Clear();
        _currentQueuePanel = null;
        foreach (var entry in open)
            _open(entry.url, entry.initParms, false, true, entry.callbackCanfirm, entry.callbackCancel, false, false);
    }
}
