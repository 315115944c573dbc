using System.Reflection;

namespace R;

public partial class FactoryBase
{
    // Cached, since many lists have rows of the same class.
    private static readonly Dictionary<Type, (FieldInfo Field, object[] Attributes)[]> Declarations = [];

    /// <summary>Registers what the fields of the kinds' records declare; those of base records come first.</summary>
    protected void RegFields()
    {
        var kinds = new Dictionary<Type, List<string>>();
        foreach (var name in ModNames)
            for (var record = _modsByName[name].caType; record != typeof(CABase); record = record.BaseType!)
                kinds.GetNewIfNo(record).Add(name);
        foreach (var (record, names) in kinds.OrderBy(static pair => Depth(pair.Key)))
            RegFields(record, record.IsDefined(typeof(OfEveryKindAttribute), false) ? [.. ModNames] : [.. names]);
    }

    /// <summary>Inserts the properties registered from now on for some kinds after the given one; an empty name appends them again.</summary>
    internal void GoBehind(string[]? mods, string property)
    {
        var isKnown = property == "";
        foreach (var mod in mods ?? [.. ModNames])
            if (property == "")
                _modsByName[mod].GoToEnd();
            else
                isKnown |= _modsByName[mod].GoBehind(property);
        if (!isKnown)
            throw new ArgumentException($"{GetType().Name}: nothing can stand behind '{property}', which no kind has.");
    }

    private void RegFields(Type record, string[] mods)
    {
        GoBehind(mods, "");
        // An abstract record can't be created, so its defaults are those of the first kind.
        var sample = new Lazy<object>(() => New(record.IsAbstract ? _modsByName[mods[0]].caType : record));
        RegFields(mods, record, sample, isUnexported: false);
        GoBehind(mods, "");
    }

    private void RegFields(string[] mods, Type holder, Lazy<object> sample, bool isUnexported)
    {
        isUnexported |= holder.IsDefined(typeof(UnexportedAttribute), false);
        foreach (var (field, attributes) in DeclarationsOf(holder))
            RegField(mods, field, attributes, sample, isUnexported);
    }

    private static (FieldInfo Field, object[] Attributes)[] DeclarationsOf(Type holder)
    {
        if (Declarations.TryGetValue(holder, out var known))
            return known;
        var found = new List<(FieldInfo Field, object[] Attributes)>();
        // Reflection guarantees no order.
        foreach (var field in holder.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly).OrderBy(static field => field.MetadataToken))
            if (field.GetCustomAttributes(false) is var attributes && attributes.OfType<PropertyAttribute>().Any())
                found.Add((field, attributes));
        return Declarations[holder] = [.. found];
    }

    private void RegField(string[] mods, FieldInfo field, object[] attributes, Lazy<object> sample, bool isUnexported)
    {
        isUnexported = attributes.Any(static attribute => attribute is UnexportedAttribute) || isUnexported && !attributes.Any(static attribute => attribute is ExportedAttribute);
        var summary = attributes.OfType<SummaryAttribute>().FirstOrDefault()?.For(this);
        var first = attributes.OfType<PropertyAttribute>().First();
        foreach (var declaration in attributes.OfType<DeclarationAttribute>())
        {
            var kinds = KindsOf(declaration, first, mods);
            if (declaration.After != "")
                GoBehind(kinds, declaration.After);
            if (declaration is ListWithoutFieldAttribute list)
                RegList(kinds, list, isUnexported);
            else if (declaration is HeadingAttribute heading)
                RegProperty(kinds, heading.Key, heading.Type, heading.Label, pythondicIgnore: isUnexported);
            else if (declaration is PropertyAttribute property)
                RegFieldProperty(kinds, field, property, summary, sample, isUnexported);
        }
    }

    // Headings belong to the kinds of their property.
    private string[] KindsOf(DeclarationAttribute declaration, PropertyAttribute first, string[] mods) =>
        (declaration.For != "" ? declaration.For : first.For, (declaration as PropertyAttribute ?? first).Except) switch
        {
            ("", "") => mods,
            ("", var others) => [.. mods.Except(others.Split(','))],
            ("*", _) => [.. ModNames],
            var (names, _) => SplitMods(names)!,
        };

    private void RegFieldProperty(string[] mods, FieldInfo field, PropertyAttribute property, ShowArrayDetail? summary, Lazy<object> sample, bool isUnexported)
    {
        var type = property.TypeOf(field.FieldType);
        if (type == Enum_System.PropertyType.Array)
        {
            RegList(mods, field, property, summary, isUnexported);
            return;
        }
        var made = RegProperty(mods, field.Name, type, property.Label, isDarken: property.IsDarken, pythonName: property.ExportName, pythondicIgnore: isUnexported);
        made.declared = () => property.Arguments(property.Otherwise ?? field.GetValue(sample.Value));
    }

    private void RegList(string[] mods, FieldInfo field, PropertyAttribute property, ShowArrayDetail? summary, bool isUnexported)
    {
        var row = field.FieldType.GenericTypeArguments[0];
        RegProperty(
            mods, field.Name, Enum_System.PropertyType.Array, property.Label, field.FieldType, row, summary, null, property.IsDarken, property.ExportName,
            arrayDetailArgs: property.Columns, pythondicIgnore: isUnexported);
        if (property is ReferencesAttribute references)
            references.RegRow(this, mods, row, isUnexported);
        else
            RegFields(mods, row, new(() => New(row)), isUnexported);
        RegProperty(mods, "end", Enum_System.PropertyType.String, "", pythondicIgnore: isUnexported);
    }

    private void RegList(string[] mods, ListWithoutFieldAttribute list, bool isUnexported)
    {
        var type = typeof(List<>).MakeGenericType(list.Row);
        RegProperty(mods, list.Key, list.Type, list.Label, type, list.Row, arrayDetailArgs: list.Columns, pythondicIgnore: isUnexported);
        RegFields(mods, list.Row, new(() => New(list.Row)), isUnexported);
        RegProperty(mods, "end", Enum_System.PropertyType.String, "", pythondicIgnore: isUnexported);
    }

    private static int Depth(Type type) => type.BaseType is { } parent ? Depth(parent) + 1 : 0;
}
