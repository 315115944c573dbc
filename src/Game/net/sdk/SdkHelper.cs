using SDKS.Protocol;

/// <summary>The game's calls to the channel SDK and the analytics SDK; no-ops where one is missing.</summary>
public static class SdkHelper
{
    public static IThirdSDK? ChannelSdk => GameSdkMgr.Inst.ChannelSdk;

    private static IThirdSDK? DataSdk => GameSdkMgr.Inst.DataSdk;

    public static IThirdSDK? GetChannelSdk() => ChannelSdk;

    public static bool HasChannelSdk()
    {
        if (ChannelSdk is null)
            SdkLog.i("Don't has channel sdk");
        return ChannelSdk is not null;
    }

    public static void ChannelInit()
    {
        if (HasChannelSdk())
            ChannelSdk!.Init(null);
    }

    public static void ChannelLogin() => ChannelSdk?.Login(null);

    public static void ChannelLogout() => ChannelSdk?.Logout();

    public static void ChannelSwitchAccount() => ChannelSdk?.SwitchAccount();

    public static void AccountUnregister(string jsonStr) => ChannelSdk?.AccountUnregister(jsonStr);

    public static string? ChannelGetUserInfo() => ChannelSdk?.GetUserInfo();

    public static void NotifyZone(NotifyZoneInfo info) => ChannelSdk?.NotifyZone(info);

    public static void CreateRole(CreateRoleInfo info) => ChannelSdk?.CreateRole(info);

    public static IThirdSDK? GetDataSdk() => DataSdk;

    public static bool HasDataSdk() => DataSdk is not null;

    public static string? GetDistinctId() => DataSdk?.GetDistinctId();

    public static void TrackRegister(RegisterAttributes attributes) => DataSdk?.TrackRegister(attributes);

    public static void TrackLogin(LoginAttributes attributes) => DataSdk?.TrackLogin(attributes);

    public static void TrackIAP(TrackIAPInfoBase info) => DataSdk?.TrackIAP(info);

    public static void TrackOrder(TrackOrderInfoBase info) => DataSdk?.TrackOrder(info);

    public static void TrackCustom(string customEventName, Dictionary<string, object> attributes) =>
        DataSdk?.TrackCustom(new() { EventName = customEventName, CustomAttributes = attributes });
}
