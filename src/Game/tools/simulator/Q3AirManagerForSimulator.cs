using System.Globalization;
using as3;

/// <summary>The connection to the desktop editor, for developers. It does nothing until <see cref="Connect"/> is called.</summary>
public class Q3AirManagerForSimulator : Q3AirManagerBase
{
    private const int LongestShortAddress = 7;

    private readonly BattleFrameState _frameState = new();

    /// <summary>Anything but 0 sends the state of every frame.</summary>
    public int airSwitch_sendFrameState;

    /// <summary>Connects to the editor and listens for it. The default addresses are in the settings; "3.7" is short for "192.168.3.7".</summary>
    public void Connect(string? remoteIpPort = null, string? localIpPort = null)
    {
        var settings = GameSetting.Instance;
        var (remote, local) = (settings.forSimulatorServerSocketIpPort, settings.fromSimulatorSocketIpPort);
        if (remoteIpPort is not null || localIpPort is not null)
        {
            local = localIpPort ?? (ZNConsoleBase.GetIP() ?? "127.0.0.1") + ":" + PortOf(local);
            remote = remoteIpPort is null ? remote : Complete(remoteIpPort, PortOf(remote));
        }
        pair?.destroy();
        a2uCommandProxy = new SimulatorA2UCommandProxy();
        pair = new EditorSocketPair(
            AddressOf(local), int.Parse(PortOf(local), CultureInfo.InvariantCulture), AddressOf(remote), int.Parse(PortOf(remote), CultureInfo.InvariantCulture),
            new ActionClosure0(this, OnConnected), new ActionClosure2<AS3DynamicObject, int>(this, OnData), new ActionClosure1<string>(this, Echo))
        {
            name = "【Socket/Simulator】",
        };
        OEF.Instance.Remove(this);
        OEF.Instance.AddCantPauseLink(this, () => FlushA2UBuffers());
    }

    public override void OnConnected()
    {
        base.OnConnected();
        lock (asynLocker)
            a2uCommandProxy?.PushCommand(SimulatorA2UCommandProxy.CONNECTED, null, -1);
    }

    public void SetSwitch(string switchName, int value)
    {
        if (switchName is "airSwitch_sendFrameState" or "sendFrameState")
            airSwitch_sendFrameState = value;
    }

    public void sendFrameState() => SendArraySafe("BattleFrameState", [_frameState.Write()]);

    public override void Destroy()
    {
        base.Destroy();
        OEF.Instance.Remove(this);
    }

    private static string Complete(string address, string port)
    {
        address = address.Length <= LongestShortAddress ? "192.168." + address : address;
        return address.Contains(':') ? address : address + ":" + port;
    }

    private static string AddressOf(string ipPort) => ipPort.Split(':')[0];

    private static string PortOf(string ipPort) => ipPort.Split(':')[1];
}
