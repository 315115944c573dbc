/// <summary>Plays scenes that were staged beforehand.</summary>
public class TimelineManager : ManagerBase
{
    public void ClearRes() { }
}
