/// <summary>Registered for: g s d k.</summary>
public class GSDKManager : ManagerBase;
