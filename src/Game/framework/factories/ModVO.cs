using System.Reflection;

namespace R;

/// <summary>One kind of record of a factory: its record class, its product class and its properties.</summary>
public class ModVO
{
    private ConstructorInvoker? _create;

    /// <summary>The product class; none for kinds that Lua adds.</summary>
    public Type? classType;

    public Type caType = typeof(DynamicCA);

    /// <summary>In order of registration; the properties of a block follow the one that opens it.</summary>
    public List<ModPropertyVO> propertyList = [];

    // Of several properties with the same name, the last one counts.
    private readonly Dictionary<string, ModPropertyVO> _primary = [];

    // The index at which the next property is inserted; without one it is appended.
    private int? _place;

    public ModPropertyVO? GetPrimaryPropertyVO(string name) => _primary.Get(name);

    internal void Add(ModPropertyVO property)
    {
        propertyList.Insert(_place ?? propertyList.Count, property);
        _place++;
        if (property.isPrimary)
            _primary[property.name] = property;
    }

    /// <summary>Inserts the properties added from now on after the given one and its block; false if there is no such property.</summary>
    internal bool GoBehind(string name)
    {
        var place = propertyList.FindLastIndex(property => property.isPrimary && property.name == name);
        if (place < 0)
            return false;
        if (propertyList[place].childVODic is not null)
            place = propertyList.FindIndex(place, static property => property.name == "end");
        _place = place + 1;
        return true;
    }

    internal void GoToEnd() => _place = null;

    internal Product CreateProduct(CABase ca) => (Product)(_create ??= FindConstructor()).Invoke(ca);

    private ConstructorInvoker FindConstructor()
    {
        var type = classType ?? throw new InvalidOperationException("A kind that Lua has added makes no products.");
        return ConstructorInvoker.Create(type.GetConstructors().First(candidate => candidate.GetParameters() is [var only] && only.ParameterType.IsAssignableTo(typeof(CABase))));
    }
}
