/// <summary>A reference to a record by its global id; the factory is looked up on first use.</summary>
public class FactoryOrder
{
    private string? _factoryName;

    /// <summary>0 or below means no reference.</summary>
    public int id;

    public FactoryOrder() { }

    public FactoryOrder(string name) => _factoryName = name;

    public string factoryName
    {
        get => _factoryName ??= DataManager.Current.GetFactoryNameById(id);
        set => _factoryName = value;
    }

    public FactoryBase factory => CBus.Instance.GetFactory(factoryName, false, false)!;

    public CABase? GetCA() => id < 1 ? null : factory.GetCA(id, false);

    public T? GetCA<T>() where T : CABase => GetCA() as T;
}
