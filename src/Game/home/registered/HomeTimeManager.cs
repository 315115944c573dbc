/// <summary>The time of day in the coaches.</summary>
public class HomeTimeManager : ManagerBase
{
    public bool IsPause { get; set; }
}
