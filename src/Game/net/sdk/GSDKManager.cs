/// <summary>Stands for the channel through which the game was got; it does nothing of its own.</summary>
public class GSDKManager : ManagerBase;
