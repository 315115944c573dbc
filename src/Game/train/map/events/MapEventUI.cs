namespace R.MapEvent;

/// <summary>Opens a panel, and ends when the player confirms or cancels it.</summary>
public class MapEventUI(MapEventUICA ca) : MapEventBase(ca)
{
    public object? saveArgs;

    public new MapEventUICA ca => (MapEventUICA)base.ca;

    public override object? Execute(object? args)
    {
        saveArgs = args;
        Partner.Manager<UIManager>().Open(args?.ToString() is { Length: > 0 } path ? path : ca.prefabPath, ca.uiArgs, OnUIConfirm, OnUICancel);
        return true;
    }

    public void OnUIConfirm()
    {
        if (onEnd is not null)
            onEnd(this, null);
        else
            Recycle();
    }

    public void OnUICancel()
    {
        if (onCancel is not null)
            onCancel(this, null, true);
        else
            Recycle();
    }
}

/// <summary>A panel opens.</summary>
public class MapEventUICA : MapEventCA
{
    [Path("UI面板路径|通用UI路径")] public string prefabPath = "";
    [Property("UI参数|写成JSON格式")] public string uiArgs = "";
}
