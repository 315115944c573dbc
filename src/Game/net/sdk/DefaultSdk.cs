using SDKS.Protocol;

/// <summary>For builds that come from no shop.</summary>
public class DefaultSdk : IThirdSDK;
