/// <summary>Registered for: train camera.</summary>
public class TrainCameraManager : ManagerBase;
