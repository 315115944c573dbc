namespace R.MapEvent;

/// <summary>Stores flags on the server, and ends with its answer.</summary>
public class MapEventProtocol(MapEventSetFlagCA ca) : MapEventBase(ca)
{
    private static int _auto_sid = 1;

    /// <summary>Identifies the answer.</summary>
    public int sid;

    public string group = "";

    public new MapEventSetFlagCA ca => (MapEventSetFlagCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        (sid, group) = (_auto_sid++, ca.group);
    }

    public override object? Execute(object? args)
    {
        mapSessionManager!.SetFlagToServer(this);
        return true;
    }
}
