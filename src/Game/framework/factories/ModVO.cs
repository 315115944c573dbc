using System.Reflection;

namespace R;

/// <summary>One kind of record of a factory: what it is read into, what is made of it, and its properties.</summary>
public class ModVO
{
    private ConstructorInvoker? _create;

    /// <summary>The product class; none for kinds that Lua adds.</summary>
    public Type? classType;

    public Type caType = typeof(DynamicCA);

    /// <summary>In order of registration; the properties of a block follow the one that opens it.</summary>
    public List<ModPropertyVO> propertyList = [];

    // The last one of a name counts, as for records.
    private readonly Dictionary<string, ModPropertyVO> _primary = [];

    // Where the next property goes; without it, to the end.
    private int? _place;

    public ModPropertyVO? GetPrimaryPropertyVO(string name) => _primary.Get(name);

    internal void Add(ModPropertyVO property)
    {
        propertyList.Insert(_place ?? propertyList.Count, property);
        _place++;
        if (property.isPrimary)
            _primary[property.name] = property;
    }

    /// <summary>Lets what is added from now on stand behind a property and its block; false when there is no such property.</summary>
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
