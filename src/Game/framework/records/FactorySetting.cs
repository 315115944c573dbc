/// <summary>Which factory a global id belongs to: each has a head number, and an id is head × 100000 + index.</summary>
public partial class FactorySetting
{
    private const int LanguageHead = 10000;

    private readonly Dictionary<string, int> _headsByName = [];
    private readonly Dictionary<int, string> _namesByHead = [];

    /// <summary>How many ids each head has.</summary>
    public int factoryItemMax = 100000;

    public FactorySetting()
    {
        foreach (var (name, id) in Heads)
            Reg(name, id);
    }

    public void Reg(string name, int id)
    {
        _headsByName[name] = id;
        _namesByHead[id] = name;
    }

    /// <summary>The factory's name, or empty text; every head above 9999 means language text.</summary>
    public string GetFactoryName(int id)
    {
        var head = id / factoryItemMax;
        return _namesByHead.GetValueOrDefault(head >= LanguageHead ? LanguageHead : head, "");
    }

    /// <summary>The head of a factory, or -1.</summary>
    public int GetIdHead(string name) => _headsByName.GetValueOrDefault(name, -1);
}
