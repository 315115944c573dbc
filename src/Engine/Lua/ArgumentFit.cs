using Lua;

namespace Engine;

/// <summary>Scores how well a script's value converts to a parameter's type, for overload resolution.</summary>
internal static class ArgumentFit
{
    private const int Impossible = -1000;

    /// <summary>10 is exact, −1000 impossible.</summary>
    public static int Of(LuaValue value, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        return value.Type switch
        {
            LuaValueType.Nil => type.IsValueType ? -50 : 5,
            LuaValueType.Boolean => type == typeof(bool) ? 10 : OfAnything(type),
            LuaValueType.Number => OfNumber(value.Read<double>(), type),
            LuaValueType.String => type == typeof(string) ? 10 : type.IsEnum ? 3 : type == typeof(long) ? -30 : type.IsPrimitive ? -40 : OfAnything(type),
            LuaValueType.Function => type.IsSubclassOf(typeof(Delegate)) || type == typeof(ScriptFunction) ? 10 : OfAnything(type),
            LuaValueType.Table when type == typeof(ScriptTable) => 10,
            LuaValueType.Table => type == typeof(object) ? 1 : type.IsPrimitive || type == typeof(string) || type.IsSubclassOf(typeof(Delegate)) ? Impossible : 4,
            LuaValueType.UserData when value.Read<ILuaUserData>() is HostObject host => OfObject(host.Target, type),
            _ => OfAnything(type),
        };
    }

    private static int OfAnything(Type type) => type == typeof(object) ? 1 : Impossible;

    private static int OfNumber(double number, Type type)
    {
        var isWhole = Math.Floor(number) == number;
        return Type.GetTypeCode(type) switch
        {
            _ when type.IsEnum => isWhole ? 6 : Impossible,
            TypeCode.Int32 => isWhole && number is >= int.MinValue and <= int.MaxValue ? 10 : -20,
            TypeCode.Int64 => isWhole ? 9 : -20,
            TypeCode.Double => isWhole ? 7 : 10,
            TypeCode.Single => isWhole ? 8 : 9,
            >= TypeCode.Char and <= TypeCode.UInt64 => isWhole ? 5 : -30,
            TypeCode.String => -40,
            _ => OfAnything(type),
        };
    }

    private static int OfObject(object target, Type type)
    {
        if (type == typeof(object))
            return 1;
        if (target.GetType() == type)
            return 10;
        if (type.IsInstanceOfType(target))
            return 8;
        if (target is long or ulong)
            return type.IsPrimitive ? 6 : type == typeof(string) ? 2 : Impossible;
        return target is SceneObject && type.IsSubclassOf(typeof(Component)) ? 2 : Impossible;
    }
}
