namespace R.MapEvent;

/// <summary>An event on the world map; scripts handle it, unless a subclass does.</summary>
public class MapEventBase(MapEventCA ca) : Product(ca)
{
    protected static LuaManager Lua => Partner.Manager<LuaManager>();

    public static MapSessionManager? mapSessionManager;

    public Action<object?, Exception>? onError;
    public Action<object?, object?, bool>? onCancel;
    public Action<object?, object?>? onEnd;

    public new MapEventCA ca => (MapEventCA)base.ca;

    public override object? OnApply(object? context, object? args, Action<object?, object?>? onEnd, Action<object?, object?, bool>? onCancel, Action<object?, Exception>? onError)
    {
        (this.onEnd, this.onCancel, this.onError) = (onEnd, onCancel, onError);
        try
        {
            return Execute(args);
        }
        catch (Exception failure) when (onError is not null)
        {
            OnErrorShell(failure);
            return failure.Message;
        }
    }

    public virtual object? Execute(object? args) => Lua.MapEventInit?.Invoke(this, ca.id, args!.ToString());

    public void OnErrorShell(Exception e)
    {
        if (onError is null)
            throw e;
        onError(this, e);
    }

    public void ReleaseRes() => (onEnd, onCancel, onError) = (null, null, null);

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        ReleaseRes();
    }

    public override void Destroy()
    {
        ReleaseRes();
        base.Destroy();
    }
}
