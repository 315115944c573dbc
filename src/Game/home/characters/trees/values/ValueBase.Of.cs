namespace Simple.BehaviorTree;

/// <summary>A value of one kind, with what it yields by itself.</summary>
public abstract class ValueBase<T> : ValueBase
{
    public abstract T? Val { get; }

    public T? GetVal(Node? node)
    {
        CurNode = node;
        var value = Val;
        CurNode = null;
        return value;
    }

    /// <summary>A choice that no table knows: told, and nothing comes of it.</summary>
    protected static T? Unknown(Enum choice)
    {
        Engine.Log.Error($"未知的类型:{choice}");
        return default;
    }
}
