using QV.Core.Utils;
using SDKS;
using SDKS.Protocol;

/// <summary>Creates the channel SDK and the analytics SDK of this build.</summary>
public class GameSdkMgr
{
    public static GameSdkMgr Inst { get; } = new();

    public IThirdSDK? DataSdk => SDKsManager.Inst?.CurDataSDK;
    public IThirdSDK? ChannelSdk => SDKsManager.Inst?.CurChannelSDK;

    public void Init() => Init(EChannelSdkType.ChannelA);

    public void Init(EChannelSdkType channelSdkType) =>
        SDKsManager.Create(channelSdkType, EDataSDKType.Tracking, UtilsSAssets.BuiltInResources?.Load<SdksConfig>(nameof(SdksConfig)));

    public void InitChannelSdk() => ChannelSdk?.Init(null);
}
