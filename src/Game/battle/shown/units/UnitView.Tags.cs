public abstract partial class UnitView
{
    private readonly Queue<int> _battleTagIdQueue = [];
    internal readonly List<BattleTag> _battleTagList = [];
    private Vector3 _battleTagOffset;
    private int _battleTagShowFrame;
    private int _battleTagIdClearFrame;

    /// <summary>Queues the name of a buff, which is shown over the unit.</summary>
    public void AddBattleTagId(int id)
    {
        _battleTagIdQueue.Enqueue(id);
        if (_battleTagIdQueue.Count == 1)
            _battleTagIdClearFrame = _config?.battleTagClearCD ?? 0;
    }

    /// <summary>Called when a tag is recycled.</summary>
    public void RemoveBattleTag(BattleTag tag) => _battleTagList.Remove(tag);

    private Rect? Bar => Alive(_hpBar) && _owner is { ca.isBoss: false } ? _hpBar.Place : null;

    /// <summary>Adds the places of the bar, which may be about to appear, and of the tags over the unit.</summary>
    internal void AddSigns(List<Rect> signs, Product except)
    {
        if (Bar is { } bar)
            signs.Add(bar);
        foreach (var tag in _battleTagList)
            if (tag != except)
                signs.Add(tag.Room);
    }

    // Shows one tag at a time; tags that have waited too long are dropped.
    private void UpdateBattleTag()
    {
        if (_owner is { isAlive: false })
        {
            ClearTags();
            return;
        }
        var isDue = _battleTagShowFrame <= 0;
        if (_battleTagIdQueue.Count > 0 || !isDue)
            _battleTagShowFrame--;
        if (_battleTagIdQueue.Count == 0)
            return;
        if (isDue)
        {
            AddBattleTagView(_battleTagIdQueue.Dequeue());
            _battleTagShowFrame = _config?.battleTagCD ?? 0;
        }
        if (_battleTagIdQueue.Count > 0 && _battleTagIdClearFrame-- <= 0)
            _battleTagIdQueue.Clear();
    }

    private void AddBattleTagView(int id)
    {
        if (_config is not { battleTagCA.id: > 0 and var recordId } || Partner.FactoryOrNone<BattleInfoFactory>()?.Produce(recordId) is not BattleTag tag)
            return;
        _battleTagList.Add(tag);
        tag.RefreshRes();
        tag.SetViewByTagId(id);
        tag.SetOwner(this);
        tag.SetParent(Hud?.battleUI?.BattleTagArea);
        tag.SetPosition(_battleTagOffset.x + _container.LocalPosition.x, _battleTagOffset.y);
        tag.MakeRoom(Bar);
    }

    private void ClearTags()
    {
        _battleTagIdQueue.Clear();
        Unit.RecycleAll(_battleTagList);
    }
}
