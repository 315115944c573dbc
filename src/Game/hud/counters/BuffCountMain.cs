using Plume;

/// <summary>Shows how often the player's side has given the buffs that the rules of battle watch.</summary>
public class BuffCountMain
{
    private static EventManager Events => Partner.Manager<EventManager>();

    private readonly SceneObject _sceneObject;
    private readonly SceneObject _buffCountTemplate;
    private readonly Dictionary<int, BuffCount> _rows = [];
    private readonly Queue<BuffCount> _rowPool = new();
    private readonly List<int> _tempBuffCount = [];
    private readonly List<UIBase> _uiBase;
    private readonly BattleConfigCA _rules = DataManager.Current.battleConfig!.ca;

    public BuffCountMain(SceneObject sceneObject)
    {
        _sceneObject = sceneObject;
        _uiBase = HudWidgets.Load(sceneObject);
        _buffCountTemplate = sceneObject.Part("BuffComboCount");
        _buffCountTemplate.SetActive(false);
        Events.AddListener<BuffBase>(Enum_Event.Record_Buff, AddBuff);
    }

    public void SetActive(bool isActive) => _sceneObject.SetActive(isActive);

    public void Update()
    {
        if (_rows.Count == 0)
            return;
        _tempBuffCount.Clear();
        foreach (var (id, row) in _rows)
        {
            row.Update();
            if (!row.isShow)
                _tempBuffCount.Add(id);
        }
        foreach (var id in _tempBuffCount)
            if (_rows.Remove(id, out var row))
            {
                row.Recycle();
                _rowPool.Enqueue(row);
            }
    }

    public void Destroy()
    {
        Events.RemoveListenersOf(this);
        HudWidgets.Release(_uiBase);
        foreach (var row in _rows.Values.Concat(_rowPool))
            row.Destroy();
        _rows.Clear();
        _rowPool.Clear();
    }

    private void AddBuff(BuffBase buff)
    {
        if (buff.owner is not { Side: Enum_Unit.Side.Team1 } || _rules.buffCountList.Find(row => row.buffId.id == buff.ca.id) is not { tagId.id: not -1 } watched)
            return;
        if (!_rows.TryGetValue(buff.ca.id, out var counter))
        {
            var index = FreeIndex();
            counter = _rowPool.Count > 0 ? _rowPool.Dequeue() : new BuffCount(_buffCountTemplate.Clone(_sceneObject), _rules.buffCountDuration);
            counter.SetParams(watched.tagId.id, index);
            _rows.Add(buff.ca.id, counter);
        }
        counter.AddNum(1);
    }

    private int FreeIndex()
    {
        _tempBuffCount.Clear();
        foreach (var row in _rows.Values)
            _tempBuffCount.Add(row.index);
        _tempBuffCount.Sort();
        for (var index = 0; index < _tempBuffCount.Count; index++)
            if (_tempBuffCount[index] > index)
                return index;
        return _tempBuffCount.Count;
    }
}
