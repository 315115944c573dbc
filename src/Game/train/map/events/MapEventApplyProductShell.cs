namespace R.MapEvent;

/// <summary>Runs another record with parameters, and doesn't report its end.</summary>
public class MapEventApplyProductShell(MapEventApplyProductShellCA ca) : MapEventBase(ca)
{
    public new MapEventApplyProductShellCA ca => (MapEventApplyProductShellCA)base.ca;

    public override object? Execute(object? args)
    {
        if (ca.disableSessionCamera)
            mapSessionManager!.EnableSessionCameraInput(false, 0, 0, 0, 0);
        if (ca.callee.GetCA() is { } callee)
            mapSessionManager!.ApplyProduct(callee, ca.calleeArgs, null, null, null);
        return true;
    }
}

/// <summary>Another record runs, with parameters.</summary>
public class MapEventApplyProductShellCA : MapEventCA
{
    [Property("关闭镜头相机|执行此事件前首先关闭sessionCamera")] public bool disableSessionCamera;
    [Reference("被调ID", "MapSessionFactory#MapEventFactory#LogicFactory")] public FactoryOrder callee = new();
    [Property("被调参数")] public string calleeArgs = "";
}
