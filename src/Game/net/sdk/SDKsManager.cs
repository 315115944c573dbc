using SDKS.Control;
using SDKS.Protocol;

namespace SDKS;

/// <summary>Receives the callbacks of a channel SDK.</summary>
public interface ISdkCallback
{
    void OnInit(InitCallbackInfo info);
    void OnLogin(LoginCallbackInfo info);
    void OnAccountUnregister(AccountUnregisterCallbackInfo info);
}

/// <summary>Holds the channel SDK and the analytics SDK, and forwards callbacks: first to the SDK's own class, then to the game.</summary>
public class SDKsManager : ISdkCallback
{
    public static SDKsManager? Inst { get; private set; }

    public IThirdSDK? CurChannelSDK { get; set; }
    public IThirdSDK? CurDataSDK { get; set; }
    public ISdkCallback? GameSdkCallbackListener { get; set; }
    public SdksConfig? SdkConfig { get; private init; }
    public ISdkCallback? ChannelSdkCallback => CurChannelSDK as ISdkCallback;

    public static SDKsManager Create(EChannelSdkType channelSdkType, EDataSDKType dataSDKType, SdksConfig? sdksConfig) => Inst = new SDKsManager
    {
        SdkConfig = sdksConfig,
        CurChannelSDK = CreateChannelSdk(channelSdkType),
        CurDataSDK = CreateDataSdk(dataSDKType, sdksConfig),
    };

    public void OnInit(InitCallbackInfo info) => Tell(listener => listener.OnInit(info));

    public void OnLogin(LoginCallbackInfo info) => Tell(listener => listener.OnLogin(info));

    public void OnAccountUnregister(AccountUnregisterCallbackInfo info) => Tell(listener => listener.OnAccountUnregister(info));

    private static IThirdSDK CreateChannelSdk(EChannelSdkType type) => type switch
    {
        EChannelSdkType.ChannelA => new ChannelASDK(),
        EChannelSdkType.ChannelB => new ChannelBSDK(),
        EChannelSdkType.ChannelC => new ChannelCSDK(),
        _ => new DefaultSdk(),
    };

    private static IThirdSDK? CreateDataSdk(EDataSDKType type, SdksConfig? config)
    {
        if (type != EDataSDKType.Tracking)
            return null;
        IThirdSDK tracking = new TrackingSDK();
        tracking.Init(config?.tracking ?? new TrackingSettings());
        return tracking;
    }

    private void Tell(Action<ISdkCallback> tell)
    {
        if (ChannelSdkCallback is { } channel)
            tell(channel);
        if (GameSdkCallbackListener is { } game)
            tell(game);
    }
}
