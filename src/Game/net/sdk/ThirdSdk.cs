namespace SDKS.Protocol;

/// <summary>The distribution channels of the game.</summary>
public enum EChannelSdkType { Default, ChannelA, ChannelB, ChannelC }

/// <summary>The analytics services.</summary>
public enum EDataSDKType { Tracking }

public enum ESdkType { }

public interface I3rdSdkInitInfo;

public interface IThirdSDKInfo;

public interface IThirdSDKTrackIAPInfo;

public interface IThirdSDKTrackLoginInfo;

public interface IThirdSDKTrackOrderInfo;

public interface IThirdSDKLoginInfo
{
    string RoleName { get; set; }
}

public interface IThirdSDKTrackCustomInfo
{
    string EventName { get; set; }
}

/// <summary>All calls to a channel SDK or an analytics SDK. By default they are no-ops.</summary>
public interface IThirdSDK
{
    void Init(I3rdSdkInitInfo? info) { }
    void Login(IThirdSDKLoginInfo? info) { }
    void Logout() { }
    void AccountUnregister(string jsonStr) { }
    void SwitchAccount() { }
    void CreateRole(CreateRoleInfo info) { }
    void NotifyZone(NotifyZoneInfo? info) { }
    string GetUserInfo() => "";
    void GetAccountId() { }
    void SetGaid() { }
    void SetChannel(string channel) { }
    void SetSuperProperties(Dictionary<string, object> properties) { }
    void UnsetSuperProperty(string key) { }
    void ClearSuperProperties() { }
    void SetPresetEvent(int eventType, Dictionary<string, object> properties) { }
    void TrackIAP(TrackIAPInfoBase info) { }
    void TrackRegister(RegisterAttributes attributes) { }
    void TrackLogin(LoginAttributes info) { }
    void TrackOrder(TrackOrderInfoBase info) { }
    void TrackCustom(DataSdkTrackCustomInfoBase info) { }
    string GetDistinctId() => "";
}
