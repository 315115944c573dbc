using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using Lua;
using Lua.Runtime;

namespace Engine;

public sealed partial class LuaEnvironment
{
    // Cached, since later environments mostly load the same modules.
    private static readonly ConcurrentDictionary<string, (byte[] Text, Prototype Code)> Compiled = [];

    /// <summary>Adds functions that the Lua package lacks, or that must differ from its own.</summary>
    private void OpenOwnLibrary()
    {
        var globals = State.Environment;
        globals["print"] = Function("print", Print);
        globals["require"] = Function("require", Require);
        globals["collectgarbage"] = Function("collectgarbage", CollectGarbage);
        globals["dofile"] = LuaValue.Nil;
        globals["loadfile"] = LuaValue.Nil;
        var package = new LuaTable();
        package["loaded"] = _loadedModules;
        package["preload"] = new LuaTable();
        globals["package"] = package;
        var os = new LuaTable();
        os["time"] = Function("time", context => context.Return(Time(context)));
        os["clock"] = Function("clock", context => context.Return(Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency));
        os["date"] = Function("date", context => context.Return(Date(context)));
        globals["os"] = os;
        globals["CS"] = TypeSpace("");
        // Scripts may still hold destroyed objects, which compare unequal to nil.
        globals["IsNull"] = Function("IsNull", context => context.Return(!context.HasArgument(0) || !Alive(FromLua<object>(context.GetArgument(0)))));
        WorkAroundLibrary();
    }

    /// <summary>A function for scripts. Exceptions inside become Lua errors, which scripts can catch.</summary>
    internal static LuaFunction Function(string name, Func<LuaFunctionExecutionContext, int> body) => new(name, (context, _) =>
    {
        try
        {
            return new(body(context));
        }
        catch (Exception failure) when (failure is not (LuaRuntimeException or OperationCanceledException))
        {
            throw HostFailure.Of(context.State, failure);
        }
    });

    private int Print(LuaFunctionExecutionContext context)
    {
        var texts = new string[context.ArgumentCount];
        for (var index = 0; index < texts.Length; index++)
            texts[index] = Text(context.GetArgument(index));
        Log.Info(string.Join('\t', texts));
        return context.Return();
    }

    private string Text(LuaValue value)
    {
        var metatable = value.TryRead<LuaTable>(out var table) ? table.Metatable : value.TryRead<HostObject>(out var host) ? host.Metatable : null;
        return metatable is not null && metatable["__tostring"].TryRead<LuaFunction>(out var describe)
            ? new ScriptFunction(this, describe).Call(value)?.ToString() ?? "nil"
            : value.ToString();
    }

    private int Require(LuaFunctionExecutionContext context)
    {
        var name = context.GetArgument<string>(0);
        if (_loadedModules.TryGetValue(name, out var known) && known.Type != LuaValueType.Nil)
            return context.Return(known);
        var result = ObjectToLua(new ScriptFunction(this, FindModule(name, context.State)).Call(name));
        if (result.Type != LuaValueType.Nil)
            _loadedModules[name] = result;
        else if (!_loadedModules.TryGetValue(name, out result) || result.Type == LuaValueType.Nil)
            _loadedModules[name] = result = true;
        return context.Return(result);
    }

    private LuaFunction FindModule(string name, LuaState state)
    {
        if (State.Environment["package"].Read<LuaTable>()["preload"].Read<LuaTable>()[name].TryRead<LuaFunction>(out var preloaded))
            return preloaded;
        foreach (var loader in _loaders)
        {
            var file = name;
            if (loader(ref file) is { } bytes)
                return Load(file, bytes, state);
        }
        throw new InvalidOperationException($"module '{name}' not found");
    }

    private LuaClosure Load(string file, byte[] bytes, LuaState state) => new(state, Compile(file, bytes, state), State.Environment);

    private static Prototype Compile(string file, byte[] bytes, LuaState state)
    {
        if (Compiled.TryGetValue(file, out var known) && known.Text.AsSpan().SequenceEqual(bytes))
            return known.Code;
        var code = Correct(state.Load(System.Text.Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF'), $"@{file}.lua", state.Environment).Proto);
        Compiled[file] = (bytes, code);
        return code;
    }

    private static int CollectGarbage(LuaFunctionExecutionContext context)
    {
        var option = context.HasArgument(0) ? context.GetArgument<string>(0) : "collect";
        if (option == "count")
            return context.Return(GC.GetTotalMemory(false) / 1024.0);
        if (option == "collect")
            GC.Collect();
        return context.Return(0);
    }

    private static double Time(LuaFunctionExecutionContext context)
    {
        if (!context.HasArgument(0) || !context.GetArgument(0).TryRead<LuaTable>(out var parts))
            return DateTimeOffset.UtcNow.ToUnixTimeSeconds();
        var start = new DateTime(Part("year", 1970), 1, 1, 0, 0, 0, DateTimeKind.Local);
        var moment = start.AddMonths(Part("month", 1) - 1).AddDays(Part("day", 1) - 1).AddHours(Part("hour", 12)).AddMinutes(Part("min", 0)).AddSeconds(Part("sec", 0));
        return new DateTimeOffset(moment).ToUnixTimeSeconds();

        int Part(string name, int otherwise) => parts[name].TryRead<double>(out var value) ? (int)value : otherwise;
    }

    private static LuaValue Date(LuaFunctionExecutionContext context)
    {
        var format = context.HasArgument(0) ? context.GetArgument<string>(0) : "%c";
        var moment = context.HasArgument(1) ? DateTimeOffset.FromUnixTimeSeconds((long)context.GetArgument<double>(1)) : DateTimeOffset.UtcNow;
        var time = format.StartsWith('!') ? moment.UtcDateTime : moment.LocalDateTime;
        format = format.TrimStart('!');
        if (!format.StartsWith("*t", StringComparison.Ordinal))
            return DateText(format, time);
        var parts = new LuaTable();
        parts["year"] = time.Year;
        parts["month"] = time.Month;
        parts["day"] = time.Day;
        parts["hour"] = time.Hour;
        parts["min"] = time.Minute;
        parts["sec"] = time.Second;
        parts["wday"] = (int)time.DayOfWeek + 1;
        parts["yday"] = time.DayOfYear;
        parts["isdst"] = time.IsDaylightSavingTime();
        return parts;
    }

    private static string DateText(string format, DateTime time)
    {
        var text = new System.Text.StringBuilder();
        for (var index = 0; index < format.Length; index++)
        {
            if (format[index] != '%' || index + 1 == format.Length)
            {
                text.Append(format[index]);
                continue;
            }
            text.Append(format[++index] switch
            {
                'Y' => time.ToString("yyyy", CultureInfo.InvariantCulture),
                'y' => time.ToString("yy", CultureInfo.InvariantCulture),
                'm' => time.ToString("MM", CultureInfo.InvariantCulture),
                'd' => time.ToString("dd", CultureInfo.InvariantCulture),
                'H' => time.ToString("HH", CultureInfo.InvariantCulture),
                'I' => time.ToString("hh", CultureInfo.InvariantCulture),
                'M' => time.ToString("mm", CultureInfo.InvariantCulture),
                'S' => time.ToString("ss", CultureInfo.InvariantCulture),
                'p' => time.ToString("tt", CultureInfo.InvariantCulture),
                'A' => time.ToString("dddd", CultureInfo.InvariantCulture),
                'a' => time.ToString("ddd", CultureInfo.InvariantCulture),
                'B' => time.ToString("MMMM", CultureInfo.InvariantCulture),
                'b' => time.ToString("MMM", CultureInfo.InvariantCulture),
                'j' => time.DayOfYear.ToString("000", CultureInfo.InvariantCulture),
                'w' => ((int)time.DayOfWeek).ToString(CultureInfo.InvariantCulture),
                'x' => time.ToString("MM/dd/yy", CultureInfo.InvariantCulture),
                'X' => time.ToString("HH:mm:ss", CultureInfo.InvariantCulture),
                'c' => time.ToString("ddd MMM d HH:mm:ss yyyy", CultureInfo.InvariantCulture),
                var other => other.ToString(),
            });
        }
        return text.ToString();
    }
}
