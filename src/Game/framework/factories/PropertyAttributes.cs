namespace R;

/// <summary>
/// The base of the attributes with which fields declare properties of the data. The properties are registered in the order of the
/// fields, those of base records first, unless <see cref="After"/> is set.
/// </summary>
public abstract class DeclarationAttribute(string label) : Attribute
{
    public string Label { get; } = label;

    /// <summary>The kinds that have the property, separated by commas; empty for all whose records have the field, "*" for every kind.</summary>
    public string For { get; set; } = "";

    /// <summary>The property after which this one is inserted, together with all that this record's fields declare from here on.</summary>
    public string After { get; set; } = "";
}

/// <summary>
/// Makes a field of a record, or of a row in a record's list, a property of the data. Name and default come from the field, and so
/// does the type: a whole number, a floating-point one, a fixed-point one (long), a flag, a text, a list of rows.
/// Labels may end with "|" and a tooltip. Kinds with different labels for the same field have an attribute each.
/// </summary>
/// <remarks>
/// What the game doesn't read is marked: a field that is kept for other readers of the data is <see cref="ObsoleteAttribute"/>, a
/// property without a field <see cref="WithoutFieldAttribute"/>, a field without a property <see cref="RegisteredByScriptsAttribute"/>.
/// A class that only others use says so in its summary: "The game doesn't use this."
/// </remarks>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public class PropertyAttribute(string label) : DeclarationAttribute(label)
{
    /// <summary>The default for these kinds, if it differs from the field's.</summary>
    public object? Otherwise { get; set; }

    /// <summary>The kinds that lack it, though their records have the field.</summary>
    public string Except { get; set; } = "";

    /// <summary>The range of numbers that the editor accepts, such as "0~4".</summary>
    public string Range { get; set; } = "";

    /// <summary>The properties of a list's rows that the editor shows in its table.</summary>
    public string Columns { get; set; } = "";

    /// <summary>The editor shows it, but doesn't let it be changed.</summary>
    public bool IsDarken { get; set; }

    /// <summary>The name in exported tables, if it differs from the field's.</summary>
    public string ExportName { get; set; } = "";

    internal virtual Enum_System.PropertyType TypeOf(Type field) => Type.GetTypeCode(field) switch
    {
        TypeCode.Int32 => Enum_System.PropertyType.Int,
        TypeCode.Double => Enum_System.PropertyType.Double,
        TypeCode.Int64 => Enum_System.PropertyType.SafeNumber,
        TypeCode.Boolean => Enum_System.PropertyType.Bool,
        TypeCode.String => Enum_System.PropertyType.String,
        _ when field.IsGenericType => Enum_System.PropertyType.Array,
        _ => throw new NotSupportedException($"A {field.Name} can't be a property of a record."),
    };

    /// <summary>What <see cref="ModPropertyVO.arg0"/> and its twin hold, given the field's first value.</summary>
    internal virtual (object? First, object? Second) Arguments(object? value) => value switch
    {
        long exact => ((exact / (decimal)SafeMath.safeNumberTime).ToString(), Range == "" ? null : Range),
        bool or int or double => (Range == "" ? value.ToString() : $"{value}:{Range}", null),
        string { Length: > 0 } => (value, null),
        _ => (null, null),
    };
}

/// <summary>A whole number in the data whose field is a floating-point one.</summary>
public sealed class WholeAttribute(string label) : PropertyAttribute(label)
{
    internal override Enum_System.PropertyType TypeOf(Type field) => Enum_System.PropertyType.Int;
}

/// <summary>A text of several lines.</summary>
public sealed class TextAttribute(string label) : PropertyAttribute(label)
{
    internal override Enum_System.PropertyType TypeOf(Type field) => Enum_System.PropertyType.Text;
}

/// <summary>A text that exists in every language.</summary>
public sealed class TranslatedAttribute(string label) : PropertyAttribute(label)
{
    internal override Enum_System.PropertyType TypeOf(Type field) => Enum_System.PropertyType.StringT;
}

/// <summary>A text of several lines that exists in every language.</summary>
public sealed class TranslatedTextAttribute(string label) : PropertyAttribute(label)
{
    internal override Enum_System.PropertyType TypeOf(Type field) => Enum_System.PropertyType.TextT;
}

/// <summary>The path of a resource.</summary>
public sealed class PathAttribute(string label) : PropertyAttribute(label)
{
    internal override Enum_System.PropertyType TypeOf(Type field) => Enum_System.PropertyType.Path;
}

/// <summary>The path of a picture; the size is what the editor expects.</summary>
public sealed class PictureAttribute(string label, string? size = null) : PropertyAttribute(label)
{
    internal override Enum_System.PropertyType TypeOf(Type field) => Enum_System.PropertyType.Png;

    internal override (object? First, object? Second) Arguments(object? value) => (null, size);
}

/// <summary>One of the given options.</summary>
public class ChoiceAttribute(string label, params string[] options) : PropertyAttribute(label)
{
    internal override Enum_System.PropertyType TypeOf(Type field) => Enum_System.PropertyType.Enum;

    internal override (object? First, object? Second) Arguments(object? value) => (Options(), value is "" ? null : value);

    // Read here by reflection, since overrides in the generic classes would be JIT-compiled for each enumeration.
    private string[] Options() => GetType().IsGenericType ? [.. GetType().GetGenericArguments().SelectMany(Enum.GetNames)] : options;
}

/// <summary>The name of an enumeration's value.</summary>
public sealed class ChoiceAttribute<T>(string label) : ChoiceAttribute(label) where T : struct, Enum;

/// <summary>The name of a value of one of two enumerations.</summary>
public sealed class ChoiceAttribute<T, TMore>(string label) : ChoiceAttribute(label) where T : struct, Enum where TMore : struct, Enum;

/// <summary>A record of another factory, or of one of several with "#" between them; the editor offers those of one kind when it is given.</summary>
public class ReferenceAttribute(string label, string factories, string? kind = null) : PropertyAttribute(label)
{
    internal override Enum_System.PropertyType TypeOf(Type field) => Enum_System.PropertyType.Factory;

    internal override (object? First, object? Second) Arguments(object? value) => (factories, kind);
}

/// <summary>A record of another factory.</summary>
public sealed class ReferenceAttribute<T>(string label, string? kind = null) : ReferenceAttribute(label, typeof(T).Name, kind) where T : FactoryBase;

/// <summary>A list each of whose rows holds one record of another factory: the row's first reference.</summary>
public class ReferencesAttribute(string label, string rowLabel, string factories, string? kind = null) : PropertyAttribute(label)
{
    internal void RegRow(FactoryBase factory, string[] mods, Type row, bool isUnexported) =>
        factory.RegProperty(
            mods, row.GetFields().First(static field => field.FieldType == typeof(FactoryOrder)).Name, Enum_System.PropertyType.Factory, rowLabel, factories, kind,
            pythondicIgnore: isUnexported);
}

/// <summary>A list each of whose rows holds one record of another factory.</summary>
public sealed class ReferencesAttribute<T>(string label, string rowLabel, string? kind = null) : ReferencesAttribute(label, rowLabel, typeof(T).Name, kind)
    where T : FactoryBase;

/// <summary>A title that the editor shows above the field's property, or below it if the attribute comes after the property's.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public class HeadingAttribute(string label, string key = "") : DeclarationAttribute(label)
{
    public string Key { get; } = key;

    internal virtual Enum_System.PropertyType Type => Enum_System.PropertyType.SysLine;
}

/// <summary>A property above the field's that has no field of its own, since only scripts and editors read it.</summary>
public class WithoutFieldAttribute(string label, string key, Enum_System.PropertyType type) : HeadingAttribute(label, key)
{
    internal override Enum_System.PropertyType Type => type;
}

/// <summary>The same for a list; its rows declare their properties.</summary>
public sealed class ListWithoutFieldAttribute(string label, string key, Type row, string columns = "") : WithoutFieldAttribute(label, key, Enum_System.PropertyType.Array)
{
    internal Type Row => row;

    internal string Columns => columns;
}

/// <summary>The method that sums up a row of the list for the editor.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SummaryAttribute(Type owner, string method) : Attribute
{
    internal ShowArrayDetail For(FactoryBase factory) =>
        owner.GetMethod(method) is { IsStatic: false } own ? own.CreateDelegate<ShowArrayDetail>(factory) : owner.GetMethod(method)!.CreateDelegate<ShowArrayDetail>();
}

/// <summary>The record or its user computes the field; it is never read from data.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CountedAttribute : Attribute;

/// <summary>The field is data only where a script registers a property for it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class RegisteredByScriptsAttribute : Attribute;

/// <summary>What the record's own fields declare belongs to all kinds of the factory, also to those whose records lack the fields.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class OfEveryKindAttribute : Attribute;

/// <summary>The factory registers the field's property, or those of all fields of a row: a tree, or rows whose labels differ between lists.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class, Inherited = false)]
public sealed class ByFactoryAttribute : Attribute;

/// <summary>
/// Says whether a battle loads the resource that the field names, where its property can't tell: a path that is plain text, or a picture that
/// only menus show.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ForBattleAttribute(bool isForBattle = true) : Attribute
{
    public bool IsForBattle { get; } = isForBattle;
}

/// <summary>Keeps a field's property, or all that a record declares, out of exported tables.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class, Inherited = false)]
public sealed class UnexportedAttribute : Attribute;

/// <summary>Leaves a field's property in exported tables, where the rest of its record stays out.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ExportedAttribute : Attribute;
