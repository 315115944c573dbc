/// <summary>The cameras around the train, by what they look at.</summary>
public class TrainCameraManager : ManagerBase;
