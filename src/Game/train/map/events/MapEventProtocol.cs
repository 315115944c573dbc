namespace R.MapEvent;

/// <summary>Lets the server remember something, and ends with its answer.</summary>
public class MapEventProtocol(MapEventSetFlagCA ca) : MapEventBase(ca)
{
    private static int _auto_sid = 1;

    /// <summary>Tells the answers apart.</summary>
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
