using SDKS;
using SDKS.Protocol;

/// <summary>Connects scripts with the SDK of the distribution channel.</summary>
public class GameSdkComponentMgr : Component, ISdkCallback
{
    private static GameSdkComponentMgr? _instance;

    private ScriptFunction? _onLogin;
    private ScriptFunction? _onAccountUnregister;

    /// <summary>Called when the player has answered the system's request for permissions.</summary>
    public Action? IosAuthAction;

    /// <summary>Created on first use; survives scene changes.</summary>
    public static GameSdkComponentMgr Instance
    {
        get
        {
            if (Alive(_instance))
                return _instance;
            _instance = World.FindFirst<GameSdkComponentMgr>(includeInactive: true);
            if (_instance is null)
            {
                _instance = new SceneObject(nameof(GameSdkComponentMgr)).Add<GameSdkComponentMgr>();
                // The SDK may call back at any time, and finds this object by its name.
                _instance.Owner.Add<ChannelCallbackListener>();
                _instance.Owner.KeepOverScenes();
            }
            return _instance;
        }
    }

    public EChannelSdkType ChannelType => EChannelSdkType.Default;
    public IThirdSDK? CurChannelSdk => SDKsManager.Inst?.CurChannelSDK;
    public IThirdSDK? CurDataSdk => SDKsManager.Inst?.CurDataSDK;

    /// <summary>A desktop has no such request, so this calls back at once.</summary>
    public void StartIOSAuth(Action? finish) => finish?.Invoke();

    public void InitSdk()
    {
        GameSdkMgr.Inst.Init(EChannelSdkType.Default);
        SDKsManager.Inst!.GameSdkCallbackListener = this;
        GameSdkMgr.Inst.InitChannelSdk();
    }

    public void ChannelLogin(ScriptFunction callback)
    {
        _onLogin = callback;
        SdkHelper.ChannelLogin();
    }

    public void NotifyZone(string jsonStr)
    {
        var role = JsonMapper.ToObject(jsonStr);
        SdkHelper.NotifyZone(new() { roleId = role["roleId"]?.ToString() ?? "", roleName = role["roleName"]?.ToString() ?? "" });
    }

    public void AccountUnregister(ScriptFunction callback, string jsonStr)
    {
        _onAccountUnregister = callback;
        SdkHelper.AccountUnregister(jsonStr);
    }

    public void TrackBuy(ScriptTable table) => SdkHelper.TrackIAP(new()
    {
        order_id = Text(table, "order_id"),
        pay_amount = table.Get<double>("pay_amount"),
        currency_type = Text(table, "currency_type"),
        pay_type = Text(table, "pay_type"),
        product_id = Text(table, "product_id"),
        product_num = table.Get<int>("product_num"),
        product_name = Text(table, "product_name"),
        paystatus = table.Get<int>("paystatus"),
    });

    public void TrackOrder(ScriptTable table) => SdkHelper.TrackOrder(new()
    {
        order_id = Text(table, "order_id"),
        pay_amount = table.Get<double>("pay_amount"),
        currency_type = Text(table, "currency_type"),
        pay_type = Text(table, "pay_type"),
        status = Text(table, "status"),
    });

    public void GetAuthorizationStatus(string status) => IosAuthAction?.Invoke();

    public void ApplicationQuit() => GameLoop.Quit();

    public void OnInit(InitCallbackInfo info) { }

    public void OnLogin(LoginCallbackInfo info) => _onLogin?.Call(JsonMapper.ToJson(info, true));

    public void OnAccountUnregister(AccountUnregisterCallbackInfo info) => _onAccountUnregister?.Call(JsonMapper.ToJson(info, true));

    private static string Text(ScriptTable table, string key) => table.Get<string>(key) ?? "";
}
