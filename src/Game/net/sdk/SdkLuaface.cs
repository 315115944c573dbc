using SDKS.Protocol;

/// <summary>The scripts' interface to the analytics SDK. The game doesn't use this.</summary>
public static class SdkLuaface
{
    public static void TrackRegister(Dictionary<string, object> customAttributes, string register_type, string register_status) =>
        SdkHelper.TrackRegister(new(register_type, register_status, customAttributes));

    public static void TrackLogin(Dictionary<string, object> customAttributes, string login_type, string login_status) =>
        SdkHelper.TrackLogin(new(login_type, login_status, customAttributes));

    public static void TrackCustom(string customEventName, Dictionary<string, object> attributes) => SdkHelper.TrackCustom(customEventName, attributes);
}

/// <summary>The log of the channel SDK and the analytics SDK.</summary>
public static class SdkLog
{
    public static bool isLog = true;
    public static string SdkLogTag = "SdkLog";

    public static void i(string message)
    {
        if (isLog)
            Log.Info($"{SdkLogTag}: {message}");
    }
}

public static class GameSdkConst
{
    /// <summary>The distribution channel of this build.</summary>
    public static readonly string CurrentChannelName = "Official";
}

public static class GameSdkHelper
{
    public static string? GetDeviceId() => SdkHelper.GetDistinctId();
}
