using as3;

namespace KX.Base.Helper;

/// <summary>A pool of string builders.</summary>
public static partial class SGen
{
    private static readonly Seq<StringBuilder> BuilderPool = [];
    private static readonly Map<int, StringBuilder> BuilderInUse = [];
    private static int _firstAvailable;

    public static int CountInPool => BuilderPool.Count;
    public static int CountInUse => BuilderInUse.Count;
    public static Builder New => GetBuilder();

    public static Builder GetBuilder()
    {
        if (BuilderPool.IsEmpty)
            BuilderPool.Add(new());
        var buffer = BuilderPool.QueuePop();
        while (BuilderInUse.ContainsKey(_firstAvailable))
            _firstAvailable++;
        BuilderInUse.Add(_firstAvailable, buffer);
        return new(_firstAvailable++);
    }

    /// <summary>A builder that starts with a text, or with a format and its values.</summary>
    public static Builder Start(object? value, params object?[]? args)
    {
        // A wrong format must not keep a builder.
        if (args is { Length: > 0 })
            value = value is string { Length: > 0 } format ? as3.mx.utils.StringUtil.substitute(format, args) : null;
        return GetBuilder().Append(value);
    }

    public static bool CollectBuilder(int id)
    {
        if (!BuilderInUse.TryGetValue(id, out var buffer))
            return false;
        buffer.Clear();
        BuilderInUse.Remove(id);
        BuilderPool.QueuePush(buffer);
        _firstAvailable = System.Math.Min(_firstAvailable, id);
        return true;
    }
}
