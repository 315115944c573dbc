using SDKS.Protocol;

namespace SDKS.Control;

/// <summary>Analytics. This build has no analytics service, so nothing leaves the machine; a build with one sets <see cref="Service"/>.</summary>
public class TrackingSDK : IThirdSDK
{
    private const string KeptId = "deviceId";

    /// <summary>Receives an event's name and its data.</summary>
    public static Action<string, object?>? Service;

    public void Init(I3rdSdkInitInfo? info) => Service?.Invoke("init", info);

    public void Login(IThirdSDKLoginInfo? info) => Service?.Invoke("login", info?.RoleName);

    public void Logout() => Service?.Invoke("logout", null);

    public void TrackIAP(TrackIAPInfoBase info) => Service?.Invoke(info.paystatus == 0 ? "purchase" : "purchase failed", info);

    public void TrackRegister(RegisterAttributes attributes) => Service?.Invoke("register", attributes);

    public void TrackLogin(LoginAttributes info) => Service?.Invoke("track login", info);

    public void TrackOrder(TrackOrderInfoBase info) => Service?.Invoke("order", info);

    public void TrackCustom(DataSdkTrackCustomInfoBase info) => Service?.Invoke(info.EventName, info.CustomAttributes);

    /// <summary>A random id of this machine, generated on first use.</summary>
    public string GetDistinctId()
    {
        var id = Preferences.GetText(KeptId);
        if (id == "")
            Preferences.Set(KeptId, id = Guid.NewGuid().ToString("N"));
        return id;
    }
}
