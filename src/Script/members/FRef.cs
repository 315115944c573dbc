using System.Collections;
using System.Reflection;

namespace as3;

/// <summary>Implements the scripts' `target[key]` for targets of any type.</summary>
public static partial class FRef
{
    private static readonly Dictionary<Type, Dictionary<string, MemberInfo>> WritableMembers = [];

    public static object? getProperty(object? from, object? key)
    {
        switch (from)
        {
            case null:
                throw new Exception("无法访问空对象的属性" + (TextForm.OrNull(key) ?? "null"));
            case Array array:
                return key is "Length" or "length" ? array.Length : array[Index(key)];
            case AS3DynamicObject dynamic:
                return TextForm.OrNull(key) switch
                {
                    "Keys" => dynamic.Keys,
                    "Values" => dynamic.Values,
                    _ => dynamic[key!],
                };
            case AirObject framework:
                return framework.getProperty(key!);
            case IList list:
                return key is "Length" or "length" or "Count" ? list.Count : list[Index(key)];
        }
        var type = SearchType(from);
        var name = TextForm.Of(key);
        if (Members.Find(type, name, methods: false) is { } member)
            return Members.Get(member, from);
        return ReadMethodOrEntry(from, type, name, key!);
    }

    public static string? getStringProperty(object from, object key)
    {
        switch (from)
        {
            case Array array:
                return TextForm.OrNull(array[Index(key)]) ?? "null";
            case AS3DynamicObject dynamic:
                return TextForm.OrNull(dynamic[key]) ?? "null";
            case AirObject framework:
                return TextForm.OrNull(framework.getProperty(key)) ?? "null";
            case IList list:
                return TextForm.OrNull(list[Index(key)]);
        }
        var type = SearchType(from ?? throw new ArgumentNullException(nameof(from)));
        var name = TextForm.Of(key);
        if (Members.Find(type, name, methods: false) is { } member)
            return TextForm.OrNull(Members.Get(member, from)) ?? "null";
        if (type.GetMethod(name, Members.All) is null && Indexer(from, key) is { } reader)
            return TextForm.OrNull(reader.GetValue(from, [key])) ?? "null";
        return "undefined";
    }

    public static object setProperty(object? from, object? key, object? value)
    {
        switch (from)
        {
            case null:
                throw new Exception("无法为空对象设置属性，将设置属性：" + (TextForm.OrNull(key) ?? "null"));
            case Array array when key is "Length":
                array.Length = Convert.ToInt32(value, CultureInfo.InvariantCulture);
                return from;
            case Array array:
                array[(int)key!] = value;
                return from;
            case AS3DynamicObject dynamic:
                dynamic[key!] = value;
                return from;
            case AirObject framework:
                framework.setProperty(key!, value);
                return from;
            case ICollection:
                WriteEntry(from, key, value);
                return from;
        }
        var member = Writable(from, TextForm.Of(key));
        Members.Set(member, from, Members.Convert(value, Members.TypeOf(member)));
        return from;
    }

    public static bool hasOwnProperty(object target, string propertyName) => target switch
    {
        Array => true,
        AS3DynamicObject dynamic => dynamic.Keys.Any(key => TextForm.Of(key) == propertyName),
        Type type => type.GetMember(propertyName, BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic).Length > 0,
        _ => target.GetType().GetMember(propertyName).Length > 0,
    };

    private static int Index(object? key) => Convert.ToInt32(key, CultureInfo.InvariantCulture);

    // A type gives access to its static members.
    private static Type SearchType(object from) => from as Type ?? from.GetType();

    private static object? ReadMethodOrEntry(object from, Type type, string name, object key)
    {
        try
        {
            if (type.GetMethod(name, Members.All) is { } method)
                return new BindingMethodClosure(from, method);
            if (Indexer(from, key) is not { } reader)
                return FlashCore.undefined;
            if (from is not IDictionary dictionary || dictionary.Contains(key))
                return reader.GetValue(from, [key]);
            dictionary.Add(key, null);
            return null;
        }
        catch (Exception) when (type.GetMethod(name, Members.All, [key.GetType()]) is not null)
        {
            return new BindingMethodClosure(from, type.GetMethod(name, Members.All, [key.GetType()])!);
        }
    }

    private static PropertyInfo? Indexer(object from, object? key) => Indexers(from.GetType())
        .FirstOrDefault(indexer => indexer.CanRead && Accepts(indexer.GetIndexParameters()[0].ParameterType, key));

    private static void WriteEntry(object from, object? key, object? value)
    {
        // Other numbers are refused, since converting them could change the value.
        if (from is IList<double> && value is int or uint)
            value = WideCast.ToDouble(value);
        var writer = Indexers(from.GetType()).FirstOrDefault(indexer => indexer.CanWrite
            && Accepts(indexer.GetIndexParameters()[0].ParameterType, key) && Accepts(indexer.PropertyType, value));
        if (writer is not null)
            writer.SetValue(from, value, [key]);
        else if (from is IList list)
            list[Index(key)] = value;
        else
            throw new MissingMemberException(from.GetType().FullName, TextForm.OrNull(key) ?? "null");
    }

    // The most derived come first, so that a container's own indexer wins over its base's.
    private static IEnumerable<PropertyInfo> Indexers(Type type)
    {
        for (var level = type; level is not null; level = level.BaseType)
            foreach (var property in level.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
                if (property.GetIndexParameters().Length == 1)
                    yield return property;
    }

    private static bool Accepts(Type type, object? value) => value is null ? !type.IsValueType : type.IsInstanceOfType(value);

    private static MemberInfo Writable(object from, string name)
    {
        var type = SearchType(from);
        if (WritableMembers.TryGetValue(type, out var members) && members.TryGetValue(name, out var known))
            return known;
        var member = Members.Find(type, name, methods: false)
            ?? throw new Exception(TextForm.Of(from) + "对象里没有指定参数" + name);
        if (members is null)
            WritableMembers[type] = members = [];
        return members[name] = member;
    }
}
