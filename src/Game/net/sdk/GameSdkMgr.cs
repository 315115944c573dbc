using QV.Core.Utils;
using SDKS;
using SDKS.Protocol;

/// <summary>Creates the channel SDK and the analytics SDK of this build.</summary>
public class GameSdkMgr
{
    public static GameSdkMgr Inst { get; } = new();

    public IThirdSDK? DataSdk { get; private set; }
    public IThirdSDK? ChannelSdk { get; private set; }

    public void Init() => Init(EChannelSdkType.ChannelA);

    public void Init(EChannelSdkType channelSdkType)
    {
        var manager = SDKsManager.Create(channelSdkType, EDataSDKType.Tracking, UtilsSAssets.BuiltInResources?.Load<SdksConfig>(nameof(SdksConfig)));
        (DataSdk, ChannelSdk) = (manager.CurDataSDK, manager.CurChannelSDK);
    }

    public void InitChannelSdk() => ChannelSdk?.Init(null);
}
