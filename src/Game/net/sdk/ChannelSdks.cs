using System.Globalization;
using SDKS.Protocol;

namespace SDKS.Control;

/// <summary>A distribution channel with an SDK on this machine.</summary>
public class ChannelASDK : IThirdSDK, ISdkCallback
{
    private ChannelA _config = new();

    /// <summary>The account that logged in last.</summary>
    public (long uid, string username) data;

    public void Init(I3rdSdkInitInfo? info)
    {
        _config = SDKsManager.Inst?.SdkConfig?.ChannelA ?? new();
        ChannelSdkInterface.init(_config.merchant_id, _config.app_id, _config.server_id, _config.app_key, _config.sandboxKey);
    }

    public void Login(IThirdSDKLoginInfo? info) => ChannelSdkInterface.login();

    public void Logout() => ChannelSdkInterface.logout();

    public void AccountUnregister(string jsonStr) => ChannelSdkInterface.accountUnregister(jsonStr);

    public void CreateRole(CreateRoleInfo info) => ChannelSdkInterface.createRole(info.roleName, info.roleId);

    public void NotifyZone(NotifyZoneInfo? info)
    {
        info ??= new();
        var (role, name) = info.roleId == "" ? ("1", "路人甲") : (info.roleId, info.roleName);
        ChannelSdkInterface.notifyZone(info.serverId == "" ? _config.server_id : info.serverId, info.serverName == "" ? _config.server_name : info.serverName, role, name);
    }

    public string GetDistinctId() => "0";

    public void OnInit(InitCallbackInfo info) { }

    public void OnLogin(LoginCallbackInfo info) => data = (long.Parse(info.uid, CultureInfo.InvariantCulture), info.username);

    public void OnAccountUnregister(AccountUnregisterCallbackInfo info) { }
}

public class ChannelBSDK : IThirdSDK;

public class ChannelCSDK : IThirdSDK;
