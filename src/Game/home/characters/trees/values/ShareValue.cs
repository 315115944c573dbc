namespace Simple.BehaviorTree;

/// <summary>A shared number, flag or text.</summary>
public class ShareValue<T> : ShareValueBase<T>
{
    public T? share;

    public override T? ShareVal { get => share; set => share = value; }
}
