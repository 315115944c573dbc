/// <summary>The cameras of scenes that were staged beforehand.</summary>
public class TimeLineCameraManager : ManagerBase;
