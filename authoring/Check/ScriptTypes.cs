using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Engine;
using R;

namespace Authoring.Check;

/// <summary>What an expression in a script stands for: a namespace, a type, an object of a type, or a function with a result.</summary>
internal sealed record ScriptThing(string? Space = null, Type? Type = null, Type? Object = null, Type? Gives = null);

/// <summary>The types that scripts reach through the global table CS, and their members.</summary>
internal static class ScriptTypes
{
    private const BindingFlags All = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    public static readonly Type[] Known = [.. typeof(World).Assembly.GetExportedTypes(), .. typeof(CBus).Assembly.GetExportedTypes()];
    private static readonly Dictionary<string, Type> Named = Known.Where(type => !type.IsNested).ToDictionary(type => type.FullName!);
    private static readonly HashSet<string> Spaces = [.. Known.SelectMany(type => SpacesAround(type.Namespace))];
    private static readonly HashSet<string> Extensions = [.. Known.Where(IsExtending).SelectMany(type => type.GetMethods()).Where(IsExtending).Select(method => method.Name)];

    /// <summary>The names of all members that scripts may call, those of lists and tables included.</summary>
    public static readonly HashSet<string> Names = [.. Known.Append(typeof(List<>)).Append(typeof(Dictionary<,>)).SelectMany(OwnMembers)];

    public static bool IsOfProgram(Type type) => type.IsVisible && (type.Assembly == typeof(World).Assembly || type.Assembly == typeof(CBus).Assembly);

    /// <summary>A component or another type by the name that content gives it.</summary>
    public static Type? Find(string name) => ComponentTypes.Find(name) ?? Named.GetValueOrDefault(name);

    /// <summary>A field or property by the name that content gives it.</summary>
    public static (string Name, Type Type)? Setting(Type type, string name) => type.GetMember(name, MemberTypes.Field | MemberTypes.Property, All | BindingFlags.IgnoreCase).FirstOrDefault() switch
    {
        FieldInfo field => (field.Name, field.FieldType),
        PropertyInfo property => (property.Name, property.PropertyType),
        _ => null,
    };

    /// <summary>What a type inherits from, as declared.</summary>
    public static IEnumerable<Type> BasesOf(Type type)
    {
        for (var place = type.BaseType; place is not null; place = place.BaseType)
            yield return place.IsGenericType ? place.GetGenericTypeDefinition() : place;
        foreach (var contract in type.GetInterfaces())
            yield return contract.IsGenericType ? contract.GetGenericTypeDefinition() : contract;
    }

    /// <summary>The names of what a type itself declares.</summary>
    public static IEnumerable<string> OwnMembers(Type type) =>
        type.GetMembers(All | BindingFlags.DeclaredOnly).Where(static member => member is not (ConstructorInfo or MethodInfo { IsSpecialName: true })).Select(static member => member.Name);

    /// <summary>The meaning of a member's name; none if it can't be told.</summary>
    /// <param name="older">A program that must have the member, too.</param>
    public static ScriptThing? Member(ScriptThing from, string name, ProgramNames? older, out string? fault)
    {
        fault = null;
        if (from.Space is { } space)
        {
            var full = space == "" ? name : $"{space}.{name}";
            if (Named.TryGetValue(full, out var named))
            {
                fault = older?.FaultOf(named);
                return new(Type: named);
            }
            if (Spaces.Contains(full))
                return new(Space: full);
            fault = space == "System" || full == "System" ? null : $"there is no type '{full}'";
            return null;
        }
        if ((from.Type ?? from.Object) is not { } type || from.Object is not null && KeepsAnything(type))
            return null;
        if (type.GetMember(name, All) is { Length: > 0 } members)
        {
            fault = older?.FaultOf(type, name);
            return Meaning(members);
        }
        // An object known by its base class may in fact be of a derived one that has the member.
        var isKnown = Extensions.Contains(name) || from.Object is not null && Known.Any(other => type.IsAssignableFrom(other) && other.GetMember(name, All).Length > 0);
        fault = isKnown ? null : $"{type.Name} has no '{name}'";
        return null;
    }

    /// <summary>The result of a call. Managers and factories are requested by the names of their types.</summary>
    public static ScriptThing? Call(ScriptThing called, string argument)
    {
        if (called.Type is not null)
            return new(Object: called.Type);
        if (called.Gives is not { } result)
            return null;
        var asked = result == typeof(ManagerBase) || result == typeof(FactoryBase) ? Array.Find(Known, type => type.Name == argument && type.IsAssignableTo(result)) : null;
        return new(Object: asked ?? result);
    }

    private static ScriptThing? Meaning(MemberInfo[] members) => members[0] switch
    {
        MethodInfo => members.Cast<MethodInfo>().Select(method => method.ReturnType).Distinct().ToArray() is [var result] ? new(Gives: result) : null,
        FieldInfo field => new(Object: field.FieldType),
        PropertyInfo property => new(Object: property.PropertyType),
        Type inner => new(Type: inner),
        _ => null,
    };

    // Records have properties that scripts add; the others are simple values, lists and tables.
    private static bool KeepsAnything(Type type) => type.IsPrimitive || type.IsEnum || type.IsGenericType || type.IsGenericParameter || type == typeof(object) || type == typeof(void)
        || type.IsAssignableTo(typeof(IEnumerable)) || type.IsAssignableTo(typeof(Delegate)) || type.IsAssignableTo(typeof(CABase)) || type.IsAssignableTo(typeof(ScriptTable));

    private static bool IsExtending(MemberInfo member) => member.IsDefined(typeof(ExtensionAttribute));

    private static IEnumerable<string> SpacesAround(string? space)
    {
        for (; !string.IsNullOrEmpty(space); space = space.LastIndexOf('.') is > 0 and var dot ? space[..dot] : "")
            yield return space;
    }
}
