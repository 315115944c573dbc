using System.Linq.Expressions;
using System.Reflection;
using Lua;

namespace Engine;

/// <summary>The members of a C# type that scripts can use; the accessors of each are generated at its first use.</summary>
internal sealed class HostType
{
    internal delegate LuaValue MemberGetter(LuaEnvironment environment, object? target);

    internal delegate void MemberSetter(LuaEnvironment environment, object? target, LuaValue value);

    private const BindingFlags All = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    private static readonly Dictionary<Type, HostType> Known = [];

    private readonly Dictionary<string, GeneratedCode<MemberGetter>?> _getters = [];
    private readonly Dictionary<string, GeneratedCode<MemberSetter>?> _setters = [];
    private readonly Dictionary<string, HostMethod?> _methods = [];

    private HostItems? _items;

    private HostType(Type type) => Type = type;

    public Type Type { get; }

    public static HostType Of(Type type)
    {
        lock (Known)
        {
            if (!Known.TryGetValue(type, out var known))
                Known[type] = known = new HostType(type);
            return known;
        }
    }

    /// <summary>The getter of a field or property, or none.</summary>
    public GeneratedCode<MemberGetter>? Getter(string name)
    {
        if (!_getters.TryGetValue(name, out var getter))
            _getters[name] = getter = MakeGetter(name);
        return getter;
    }

    /// <summary>The setter of a field or property, or none.</summary>
    public GeneratedCode<MemberSetter>? Setter(string name)
    {
        if (!_setters.TryGetValue(name, out var setter))
            _setters[name] = setter = MakeSetter(name);
        return setter;
    }

    /// <summary>All overloads of a method; the extension methods if the type itself has none.</summary>
    public HostMethod? Method(string name)
    {
        if (!_methods.TryGetValue(name, out var method))
            _methods[name] = method = FindMethod(name);
        return method;
    }

    /// <summary>The access to the type's indexer.</summary>
    public HostItems Items => _items ??= new(this);

    private HostMethod? FindMethod(string name)
    {
        var overloads = Type.GetMember(name, MemberTypes.Method, All).Cast<MethodInfo>().Where(HostMethod.CanCall).ToArray();
        if (overloads.Length == 0)
            return ExtensionMethods.Find(name, Type);
        // Inherited methods are generated once, for the base class.
        var origin = overloads[0].DeclaringType!;
        return origin != Type && Array.TrueForAll(overloads, overload => overload.DeclaringType == origin) ? Of(origin).Method(name) : new(name, overloads);
    }

    private MemberInfo? Find(string name)
    {
        // If a subclass redeclares a member, its own one is used.
        for (var place = Type; place is not null; place = place.BaseType)
            if (place.GetMember(name, MemberTypes.Field | MemberTypes.Property | MemberTypes.Event, All | BindingFlags.DeclaredOnly) is [var member, ..]
                && (member as PropertyInfo)?.GetIndexParameters() is null or [])
                return member;
        return Type.GetInterfaces().SelectMany(contract => contract.GetMember(name, MemberTypes.Property, All)).FirstOrDefault();
    }

    private GeneratedCode<MemberGetter>? MakeGetter(string name)
    {
        var member = Find(name);
        if (member is EventInfo happening)
            return new((environment, target) => environment.ObjectToLua(new HostEvent(target, happening)));
        if (member is null || member is PropertyInfo { CanRead: false } or PropertyInfo { GetMethod.IsPublic: false })
            return null;
        var environment = Expression.Parameter(typeof(LuaEnvironment));
        var target = Expression.Parameter(typeof(object));
        var value = Access(member, target);
        return new(Expression.Lambda<MemberGetter>(ToLua(environment, value), environment, target));
    }

    private GeneratedCode<MemberSetter>? MakeSetter(string name)
    {
        var member = Find(name);
        if (member is null or EventInfo or FieldInfo { IsInitOnly: true } or FieldInfo { IsLiteral: true } or PropertyInfo { CanWrite: false } or PropertyInfo { SetMethod.IsPublic: false })
            return null;
        var environment = Expression.Parameter(typeof(LuaEnvironment));
        var target = Expression.Parameter(typeof(object));
        var value = Expression.Parameter(typeof(LuaValue));
        var place = Access(member, target);
        var set = Expression.Assign(place, FromLua(environment, value, place.Type));
        return new(Expression.Lambda<MemberSetter>(set, environment, target, value));
    }

    internal static Expression ToLua(Expression environment, Expression value)
    {
        if (value.Type.IsEnum)
            value = Expression.Convert(value, Enum.GetUnderlyingType(value.Type));
        if (value.Type == typeof(double) || value.Type == typeof(float) || value.Type == typeof(int) || value.Type == typeof(byte) || value.Type == typeof(short) || value.Type == typeof(uint))
            return Expression.New(typeof(LuaValue).GetConstructor([typeof(double)])!, Expression.Convert(value, typeof(double)));
        if (value.Type == typeof(bool) || value.Type == typeof(long) || value.Type == typeof(string))
            return Expression.Call(environment, nameof(LuaEnvironment.ToLua), [value.Type], value);
        return Expression.Call(environment, nameof(LuaEnvironment.ObjectToLua), null, Expression.Convert(value, typeof(object)));
    }

    internal static Expression FromLua(Expression environment, Expression value, Type type)
    {
        if (type == typeof(double) || type == typeof(float))
            return Expression.Convert(Expression.Call(typeof(HostType), nameof(ReadNumber), null, value), type);
        if (type == typeof(long) || type == typeof(int))
            return Expression.Convert(Expression.Call(typeof(HostType), nameof(ReadWhole), null, value), type);
        return Expression.Convert(Expression.Call(environment, nameof(LuaEnvironment.FromLua), null, value, Expression.Constant(type)), type);
    }

    // A large id is passed as an object or a text, since a double would round it.
    private static long ReadWhole(LuaValue value)
    {
        if (value.Type == LuaValueType.Number)
            return (long)value.Read<double>();
        if (value.Type == LuaValueType.UserData && value.Read<ILuaUserData>() is HostObject { Target: long whole })
            return whole;
        return value.Type == LuaValueType.String && long.TryParse(value.Read<string>(), out var parsed) ? parsed : (long)ReadNumber(value);
    }

    private static double ReadNumber(LuaValue value)
    {
        if (value.TryRead<double>(out var number))
            return number;
        if (value.Type == LuaValueType.Nil)
            return 0;
        if (value.Type == LuaValueType.UserData && value.Read<ILuaUserData>() is HostObject { Target: IConvertible host })
            return host.ToDouble(null);
        throw new InvalidCastException($"'{value}' is no number");
    }

    private Expression Access(MemberInfo member, Expression target)
    {
        var isStatic = member is FieldInfo { IsStatic: true } or PropertyInfo { GetMethod.IsStatic: true } or PropertyInfo { SetMethod.IsStatic: true };
        var declaring = member.DeclaringType!;
        // Unboxing gives a reference to the boxed value, so that a script can change a field of a vector it holds.
        var instance = isStatic ? null : declaring.IsValueType ? Expression.Unbox(target, declaring) : (Expression)Expression.Convert(target, declaring);
        return Expression.MakeMemberAccess(instance, member);
    }
}
