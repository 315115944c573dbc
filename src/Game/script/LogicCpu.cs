using System.Globalization;
using as3;
using as3.loomMVC.gs;

/// <summary>The commands with which scripts run Lua, and apply records by id with parameters that they push first.</summary>
public class LogicCpu : HostGSCpu
{
    private const int MaxValues = 64;
    private const int MaxParameters = 10;

    public LogicContext? context;

    private readonly List<object?> _pushed = [];
    private readonly Dictionary<int, LogicBase> _logicsById = [];

    protected override bool EndsWithErrors => context is not null;

    public override object? exec(Seq<object?> args, int numArgs)
    {
        switch ((string?)args[0])
        {
            case "clearConsole":
                return null;
            case "doString":
                return RunLua((string)args[1]!);
            case "pushProperty":
                Push(args[1]);
                Push(args[2]);
                return null;
            case "pushParam":
                Push(args[1]);
                return null;
            case "applyProduction":
                return ApplyProduction(WideCast.ToInt(args[1]), [.. _pushed], _pushed.Count);
            default:
                return base.exec(args, numArgs);
        }
    }

    public override void destroy()
    {
        _logicsById.Clear();
        base.destroy();
    }

    /// <summary>Runs a logic record inside this run, or another factory's record with the properties that were pushed.</summary>
    public virtual object? ApplyProduction(int metaId, object?[] args, int numArgs)
    {
        _pushed.Clear();
        var ca = Find(metaId);
        if (ca?.factory is LogicFactory)
        {
            if (!_logicsById.TryGetValue(metaId, out var logic))
                _logicsById[metaId] = logic = (LogicBase)ca.CreateClass();
            // Parameters that weren't pushed are null for the record, not a fault.
            var texts = new string[MaxParameters];
            for (var i = 0; i < System.Math.Min(numArgs, MaxParameters); i++)
                texts[i] = TextForm.OrNull(args[i])!;
            context!.reg = logic.ExecuteInner(context, texts);
        }
        else if (ca is not null)
            context!.reg = ApplySpecificFactoryProduction(numArgs > 0 ? With(ca, args) : ca, numArgs >= 3 ? args[2] : null);
        return context!.reg;
    }

    public virtual object? ApplySpecificFactoryProduction(CABase ca, object? args) => throw new NotSupportedException(
        $"当前GSCpu（{GetType().Name}）没有对类型{ca.factory!.alias}的处理方式，请切换到正确的Cpu调试，或在派生类中实现逻辑");

    /// <summary>The first result of a piece of Lua. A whole number becomes an int, as scripts have them: they don't find any other type equal.</summary>
    internal static object? RunLua(string text)
    {
        var result = CBus.Instance.luaEnv!.Run(text, "chunk").FirstOrDefault();
        return result is long number and >= int.MinValue and <= int.MaxValue ? (int)number : result;
    }

    private void Push(object? value)
    {
        if (_pushed.Count == MaxValues)
            throw new IndexOutOfRangeException($"More than {MaxValues} values were pushed.");
        _pushed.Add(value);
    }

    // A script goes on without a missing record.
    private static CABase? Find(int metaId)
    {
        try
        {
            return CBus.Instance.GetCA(metaId);
        }
        catch (KeyNotFoundException failure)
        {
            Log.Error(failure.Message);
            return null;
        }
    }

    private static CABase With(CABase ca, object?[] properties)
    {
        var changed = ca.factory!.CloneCA(ca, false);
        for (var i = 0; i + 1 < properties.Length; i += 2)
            if (properties[i] is string name && CABase.GetField(changed.GetType(), name) is { } field)
                changed.SetValue(name, Read(field.FieldType, TextForm.OrNull(properties[i + 1]) ?? ""));
        return changed;
    }

    private static object Read(Type type, string text) => type == typeof(FactoryOrder)
        ? new FactoryOrder { id = int.Parse(text, CultureInfo.InvariantCulture) }
        : Type.GetTypeCode(type) switch
        {
            TypeCode.Int32 => int.Parse(text, CultureInfo.InvariantCulture),
            TypeCode.Double => double.Parse(text, CultureInfo.InvariantCulture),
            TypeCode.Boolean => bool.Parse(text),
            _ => text,
        };
}
