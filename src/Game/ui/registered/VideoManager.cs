/// <summary>Registered for: video.</summary>
public class VideoManager : ManagerBase;
