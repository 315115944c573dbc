using System.Reflection;

namespace as3;

/// <summary>Calls methods by name.</summary>
public static partial class FRef
{
    public static object? callProperty(object? from, object key, object?[] args) => Call(from, key, args, convert: false);

    /// <summary>The same, with arguments converted to the parameters' types.</summary>
    public static object? CallPropertyTypeConvert(object? from, object key, object?[] args) => Call(from, key, args, convert: true);

    public static void ConvertArguments(MethodInfo info, object?[] buffer)
    {
        var parameters = info.GetParameters();
        for (var i = 0; i < parameters.Length; i++)
            buffer[i] = Type.GetTypeCode(parameters[i].ParameterType) switch
            {
                TypeCode.Double when buffer[i] is null => double.NaN,
                TypeCode.Single when buffer[i] is null => float.NaN,
                TypeCode.Int64 => Convert.ToInt64(buffer[i], CultureInfo.InvariantCulture),
                _ => Members.Match(parameters[i].ParameterType, buffer[i]),
            };
    }

    /// <summary>The script methods of texts and arrays.</summary>
    public static object? Util(Type type, object target, string methodName, object?[] args)
    {
        if (target is string text)
            return methodName switch
            {
                "substr" when args.Length < 2 => __ExternString.substr(text, (int)args[0]!),
                "substr" => __ExternString.substr(text, (int)args[0]!, (int)args[1]!),
                "split" => __ExternString.split(text, (string?)args[0]),
                "indexOf" => __ExternString.indexOf(text, (string)args[0]!, 0),
                "replace" => __ExternString.replace(text, (string)args[0]!, (string?)args[1]),
                "charAt" => __ExternString.charAt(text, (int)args[0]!),
                "toLowerCase" => __ExternString.toLowerCase(text),
                "charCodeAt" => (int)text[(int)args[0]!],
                _ => throw new Error("TODO: " + methodName),
            };
        if (type == typeof(Array))
            return methodName == "indexOf" ? ((Array)target).indexOf(args[0]) : throw new Error("TODO methodName: " + methodName);
        LMVCRLogDebugger.LogError($"找不到对象{TextForm.Of(target)}的方法{methodName}，参数是：{args}");
        return null;
    }

    /// <summary>Calls the first overload whose parameter types match the arguments exactly.</summary>
    public static void SafeInvoke(MethodInfo[] methods, object? target, object?[] args)
    {
        var types = args.Select(argument => argument?.GetType()).ToList();
        var fitting = methods.FirstOrDefault(method => method.GetParameters().Select(parameter => parameter.ParameterType).SequenceEqual(types!));
        (fitting ?? throw new ArgumentException(null)).Invoke(target, args);
    }

    public static bool IsObjArray(object? value) => value?.GetType() == typeof(object[]);

    private static object? Call(object? from, object key, object?[] args, bool convert)
    {
        if (from is null)
            throw new Exception("无法访问空对象的方法");
        if (from is AirObject framework)
            return framework.callProperty(key, args);
        var type = SearchType(from);
        var name = TextForm.Of(key);
        var method = ByName(type, name) ?? type.GetMethod(name, Members.All, [.. args.Select(value => value?.GetType() ?? typeof(object))]);
        if (method is null)
        {
            if (type.GetField(name, Members.All) is not { } field)
                return Util(from.GetType(), from, (string)key, args);
            var function = (MethodClosure)field.GetValue(from)!;
            if (!convert)
                return function.apply(null, args);
            method = function.Method!;
        }
        var buffer = Arrange(method.GetParameters(), args);
        if (convert && buffer.Length > 0)
            ConvertArguments(method, buffer);
        return method.Invoke(from, buffer);
    }

    private static MethodInfo? ByName(Type type, string name)
    {
        try
        {
            return type.GetMethod(name, Members.All);
        }
        catch (AmbiguousMatchException)
        {
            return null;
        }
    }

    // Extra arguments go into a trailing array parameter; otherwise an array parameter gets its one value, or none, as an array.
    private static object?[] Arrange(ParameterInfo[] parameters, object?[] args)
    {
        if (parameters.Length == 0 && args.Length > 0)
            throw new IndexOutOfRangeException("The method takes no arguments.");
        var arguments = Members.Complete(parameters, args);
        if (!Members.TakesArrayLast(parameters))
            return arguments;
        if (args.Length > parameters.Length)
            arguments[^1] = args[(parameters.Length - 1)..];
        else
            for (var i = 0; i < arguments.Length; i++)
                if (parameters[i].ParameterType == typeof(object[]))
                    arguments[i] = i < args.Length ? new[] { args[i] } : [];
        return arguments;
    }
}
