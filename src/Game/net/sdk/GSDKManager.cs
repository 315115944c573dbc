/// <summary>A placeholder for the manager of the distribution channel; it does nothing.</summary>
public class GSDKManager : ManagerBase;
