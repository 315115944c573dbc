/// <summary>Registered for: time line camera.</summary>
public class TimeLineCameraManager : ManagerBase;
