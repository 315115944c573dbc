using SDKS.Protocol;

namespace SDKS;

/// <summary>The ids and keys of this game at distribution channels and analytics services. All of it is set when the game is built.</summary>
public class SdksConfig
{
    public ChannelA ChannelA = new();
    public ChannelB ChannelB = new();
    public ChannelC ChannelC = new();
    public TrackingSettings tracking = new();
}

public class ChannelA
{
    public string merchant_id = "";
    public string app_id = "";
    public string server_id = "";
    public string server_name = "渠道区";
    public string app_key = "";
    public string sandboxKey = "";
}

public class ChannelB
{
    public int Key;
}

public class ChannelC
{
    public int Key;
}

public class TrackingSettings : I3rdSdkInitInfo
{
    public string appKeyAndroid = "";
    public string appKeyIos = "";
    public string userCode = "";
    public bool isDebugModel = true;
    public bool logEnabled = true;
    public bool isGDPRArea;

    public string AppKeyAndroid => appKeyAndroid;
}
