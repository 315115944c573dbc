using SDKS.Protocol;

/// <summary>For builds without a distribution channel.</summary>
public class DefaultSdk : IThirdSDK;
