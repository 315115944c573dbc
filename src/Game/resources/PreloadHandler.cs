/// <summary>Traverses the records that a battle uses, and collects the resources that they name.</summary>
public class PreloadHandler
{
    private static DataManager? Data => Partner.ManagerOrNone<DataManager>();

    private readonly List<string> _preloadList = [];
    private readonly HashSet<int> _idList = [];
    private CBus? _cBus;

    public void InitParams()
    {
        _cBus = CBus.Instance;
    }

    public void Prepare()
    {
        _preloadList.Clear();
        _idList.Clear();
    }

    public void Clear()
    {
        _cBus = null;
        Prepare();
    }

    public void Destroy() => Clear();

    public void AddId(FactoryOrder? order)
    {
        if (order is { id: > 0 } && _idList.Add(order.id))
            order.GetCA()?.GetBattleResPath(this);
    }

    public void AddId(int id)
    {
        if (_idList.Add(id))
            _cBus!.GetFactory(Data!.GetFactoryNameById(id), false, false)!.GetCA(id, false)?.GetBattleResPath(this);
    }

    public void AddRes(string? res)
    {
        if (!string.IsNullOrEmpty(res))
            _preloadList.Add(res);
    }

    /// <summary>Every path of every record, in the order of traversal.</summary>
    public List<string> GetResList() => _preloadList;
}
