namespace Simple.BehaviorTree;

/// <summary>A shared value of one kind.</summary>
public abstract class ShareValueBase<T> : ShareValueBase
{
    public string name = "";

    private ValueBase<T>? initVal;

    /// <summary>The declaration that says how it begins.</summary>
    public ValueBase<T>? InitVal { get => initVal; set => initVal = value; }

    public abstract T? ShareVal { get; set; }

    public override void Reset() => ShareVal = InitVal is null ? default : InitVal.GetVal(null);
}
