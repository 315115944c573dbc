using System.Collections;
using System.Globalization;
using System.Runtime.CompilerServices;
using Lua;

namespace Engine;

public sealed partial class LuaEnvironment
{
    // Larger integers can't all be represented as a double: they are passed as objects.
    private const long LargestExact = 1L << 53;

    private readonly ConditionalWeakTable<object, HostObject> _hosts = [];
    private readonly LargeNumbers _largeNumbers = new();

    internal LuaValue ToLua<T>(T value)
    {
        if (typeof(T) == typeof(int))
            return (int)(object)value!;
        if (typeof(T) == typeof(float))
            return (float)(object)value!;
        if (typeof(T) == typeof(double))
            return (double)(object)value!;
        if (typeof(T) == typeof(bool))
            return (bool)(object)value!;
        if (typeof(T) == typeof(long))
            return LongToLua((long)(object)value!);
        if (typeof(T) == typeof(string))
            return value is null ? LuaValue.Nil : new LuaValue((string)(object)value);
        return ObjectToLua(value);
    }

    internal T? FromLua<T>(LuaValue value)
    {
        if (typeof(T) == typeof(double) && value.TryRead<double>(out var number))
            return (T)(object)number;
        return (T?)FromLua(value, typeof(T));
    }

    internal LuaValue LongToLua(long value) =>
        value is <= LargestExact and >= -LargestExact ? new LuaValue((double)value) : LargeToLua(value);

    internal LuaValue ObjectToLua(object? value)
    {
        switch (value)
        {
            case null or Living { IsGone: true }:
                return LuaValue.Nil;
            case string text:
                return text;
            case bool flag:
                return flag;
            case double number:
                return number;
            case float number:
                return number;
            case int number:
                return number;
            case long number:
                return LongToLua(number);
            case ScriptTable table:
                return table.Table;
            case ScriptFunction function:
                return function.Function;
            case LuaValue ready:
                return ready;
            case Type type:
                return TypeToLua(type);
            case Enum or byte or sbyte or short or ushort or uint or char:
                return Convert.ToDouble(value is char letter ? (int)letter : value is Enum ? Convert.ToInt64(value) : value);
            case ulong number:
                return number <= LargestExact ? number : LargeToLua(number);
            default:
                return Wrap(value);
        }
    }

    internal object? FromLua(LuaValue value, Type type)
    {
        switch (value.Type)
        {
            case LuaValueType.Nil:
                return type.IsValueType && Nullable.GetUnderlyingType(type) is null ? RuntimeHelpers.GetUninitializedObject(type) : null;
            case LuaValueType.Boolean:
                return Fit(value.Read<bool>(), type);
            case LuaValueType.Number:
                return FromNumber(value.Read<double>(), type);
            case LuaValueType.String:
                var text = value.Read<string>();
                return type.IsEnum ? Enum.Parse(type, text) : Fit(text, type);
            case LuaValueType.Function:
                var function = new ScriptFunction(this, value.Read<LuaFunction>());
                return type.IsSubclassOf(typeof(Delegate)) ? SharedFunction(function.Function).To(type) : Fit(function, type);
            case LuaValueType.Table:
                return FromTable(value.Read<LuaTable>(), type);
            case LuaValueType.UserData when value.Read<ILuaUserData>() is HostObject host:
                return Fit(host.Target, type);
            default:
                return Fit(value, type);
        }
    }

    private readonly ConditionalWeakTable<LuaFunction, ScriptFunction> _functions = [];

    // The same Lua function must give the same delegate, or scripts couldn't remove event handlers.
    internal ScriptFunction SharedFunction(LuaFunction function) => _functions.GetValue(function, made => new ScriptFunction(this, made));

    private LuaValue LargeToLua(object number) => LuaValue.FromUserData(_largeNumbers.Get(number, made => new HostObject(made, MetatableOf(made.GetType()))));

    private LuaValue Wrap(object value)
    {
        if (value is ValueType)
            return LuaValue.FromUserData(new HostObject(value, MetatableOf(value.GetType())));
        if (!_hosts.TryGetValue(value, out var host))
            _hosts.Add(value, host = new HostObject(value, MetatableOf(value.GetType())));
        return LuaValue.FromUserData(host);
    }

    private static object FromNumber(double number, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(object))
            return Math.Floor(number) == number && Math.Abs(number) <= LargestExact ? (object)(long)number : number;
        if (type.IsEnum)
            return Enum.ToObject(type, (long)number);
        return Type.GetTypeCode(type) switch
        {
            TypeCode.Double => number,
            TypeCode.Single => (float)number,
            TypeCode.Int32 => (int)(long)number,
            TypeCode.Int64 => (long)number,
            TypeCode.Int16 => (short)(long)number,
            TypeCode.Byte => (byte)(long)number,
            TypeCode.SByte => (sbyte)(long)number,
            TypeCode.UInt16 => (ushort)(long)number,
            TypeCode.UInt32 => (uint)(long)number,
            TypeCode.UInt64 => (ulong)number,
            TypeCode.Char => (char)(long)number,
            TypeCode.String => new LuaValue(number).ToString(),
            _ => throw NoFit("a number", type),
        };
    }

    private object FromTable(LuaTable table, Type type)
    {
        if (type == typeof(object) || type == typeof(ScriptTable))
            return new ScriptTable(this, table);
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, table.ArrayLength);
            for (var index = 0; index < array.Length; index++)
                array.SetValue(FromLua(table[index + 1], type.GetElementType()!), index);
            return array;
        }
        if (type.IsInterface)
            type = type.GetGenericArguments() switch
            {
                [var key, var value] => typeof(Dictionary<,>).MakeGenericType(key, value),
                [var item] => (type.GetGenericTypeDefinition() == typeof(ISet<>) ? typeof(HashSet<>) : typeof(List<>)).MakeGenericType(item),
                _ => typeof(List<object>),
            };
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(HashSet<>))
            return Activator.CreateInstance(type, FromTable(table, type.GetGenericArguments()[0].MakeArrayType()))!;
        var made = Activator.CreateInstance(type) ?? throw NoFit("a table", type);
        if (made is IDictionary dictionary && type.IsGenericType)
        {
            var kinds = type.GetGenericArguments();
            foreach (var (key, value) in table)
                dictionary[FromLua(key, kinds[0])!] = FromLua(value, kinds[^1]);
        }
        else if (made is IList list && type.IsGenericType)
        {
            var kind = type.GetGenericArguments()[0];
            for (var index = 1; index <= table.ArrayLength; index++)
                list.Add(FromLua(table[index], kind));
        }
        else
        {
            // Converts a table to a record: public fields and properties by name.
            var members = HostType.Of(type);
            foreach (var (key, value) in table)
                if (key.TryRead<string>(out var name))
                    members.Setter(name)?.Run(this, made, value);
        }
        return made;
    }

    private static object Fit(object value, Type type)
    {
        if (type.IsInstanceOfType(value))
            return value;
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsInstanceOfType(value))
            return value;
        if (type == typeof(string) && value is long or ulong)
            return value.ToString()!;
        if (value is string text && type.IsPrimitive)
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        if (value is long or ulong && type.IsPrimitive)
            return Convert.ChangeType(value, type);
        // A script may pass an object in place of one of its components, and the other way round.
        if (value is SceneObject thing && type.IsSubclassOf(typeof(Component)) && thing.Get(type) is { } component)
            return component;
        if (value is Component part && type == typeof(SceneObject))
            return part.Owner;
        throw NoFit(value is ScriptFunction ? "a function" : value.GetType().Name, type);
    }

    private static InvalidCastException NoFit(string what, Type type) => new($"{what} is no {type.Name}");
}
