/// <summary>The link to the desktop editor; it is not connected.</summary>
public class Q3AirManagerForSimulator : ManagerBase
{
    /// <summary>Anything but 0 sends the state of every frame.</summary>
    public int airSwitch_sendFrameState;

    public bool IsConnected => false;

    /// <summary>Without addresses those of the settings count.</summary>
    public void Connect(string remoteIpPort = "", string localIpPort = "") { }

    /// <summary>Sends a message if anybody listens.</summary>
    public void SendArrayForced(string command, object?[] data, int frame) { }

    public void sendFrameState() { }

    public void SendArraySafe(string name, List<object> list) { }
}
