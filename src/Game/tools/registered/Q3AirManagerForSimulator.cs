/// <summary>The link to the desktop editor; it is not connected.</summary>
public class Q3AirManagerForSimulator : ManagerBase
{
    /// <summary>Without addresses those of the settings count.</summary>
    public void Connect(string remoteIpPort = "", string localIpPort = "") { }

    /// <summary>Sends a message if anybody listens.</summary>
    public void SendArrayForced(string command, object?[] data, int frame) { }
}
