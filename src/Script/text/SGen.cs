using as3;

namespace KX.Base.Helper;

/// <summary>Lends out text buffers, so that building a text needs no new one.</summary>
public static partial class SGen
{
    private static readonly Seq<StringBuilder> builderPool = [];
    private static readonly Map<int, StringBuilder> builderInUse = [];
    private static int firstAvaliableInd;

    public static int CountInPool => builderPool.Count;
    public static int CountInUse => builderInUse.Count;
    public static Builder New => GetBuilder();

    public static Builder GetBuilder()
    {
        if (builderPool.IsEmpty)
            builderPool.Add(new());
        var buffer = builderPool.QueuePop();
        while (builderInUse.ContainsKey(firstAvaliableInd))
            firstAvaliableInd++;
        builderInUse.Add(firstAvaliableInd, buffer);
        return new(firstAvaliableInd++);
    }

    /// <summary>A builder that starts with a text, or with a format and its values.</summary>
    public static Builder Start(object? value, params object?[]? args)
    {
        var builder = GetBuilder();
        if (args is not { Length: > 0 })
            return builder.Append(value);
        return value is string { Length: > 0 } format ? builder.AppendFormat(format, args) : builder;
    }

    public static bool CollectBuilder(int id)
    {
        if (id < 0 || !builderInUse.TryGetValue(id, out var buffer))
            return false;
        buffer.Clear();
        builderInUse.Remove(id);
        if (!builderPool.Contains(buffer))
            builderPool.QueuePush(buffer);
        firstAvaliableInd = System.Math.Min(firstAvaliableInd, id);
        return true;
    }
}
