using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>A public property or field that templates set.</summary>
internal sealed class TypeMember
{
    public TypeMember(MemberInfo info)
    {
        Info = info;
        Type = info is PropertyInfo property ? property.PropertyType : ((FieldInfo)info).FieldType;
        CanSet = info is FieldInfo || ((PropertyInfo)info).SetMethod is { IsPublic: true };
    }

    public MemberInfo Info { get; }

    public string Name => Info.Name;

    public Type Type { get; }

    /// <summary>False for a list or record without a setter, whose contents are replaced instead.</summary>
    public bool CanSet { get; }

    public object? Get(object owner) => Info is PropertyInfo property ? property.GetValue(owner) : ((FieldInfo)Info).GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (!CanSet)
            Fill((IList?)value, (IList)Get(owner)!);
        else if (Info is PropertyInfo property)
            property.SetValue(owner, value);
        else
            ((FieldInfo)Info).SetValue(owner, value);
    }

    private static void Fill(IList? from, IList to)
    {
        to.Clear();
        foreach (var item in from ?? Array.Empty<object>())
            to.Add(item);
    }

    /// <summary>Whether templates can set a member: it has a setter, or it is a list or record whose contents can be replaced.</summary>
    public static bool IsSetting(MemberInfo info) => info switch
    {
        FieldInfo field => !field.IsInitOnly && !field.IsLiteral && !IsLive(field.FieldType),
        PropertyInfo property => property.GetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0 && !IsLive(property.PropertyType)
            && (property.SetMethod is { IsPublic: true } || IsFilled(property.PropertyType)),
        _ => false,
    };

    // Event handlers, running operations and a renderer's own shader values belong to one object, and aren't copied.
    private static bool IsLive(Type type) => type == typeof(ShaderValues) || typeof(Delegate).IsAssignableFrom(type)
        || typeof(IWaitable).IsAssignableFrom(type) && !type.IsSubclassOf(typeof(Component)) || type.IsByRefLike || type.IsByRef || type.IsPointer;

    private static bool IsFilled(Type type) => !type.IsValueType && !type.IsArray && type != typeof(string) && !typeof(Living).IsAssignableFrom(type)
        && type.GetConstructor([]) is not null && (typeof(IList).IsAssignableFrom(type) || type.Namespace?.StartsWith("System", StringComparison.Ordinal) != true);
}
