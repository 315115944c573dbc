namespace tarn.home;

/// <summary>Tells whether life in the coaches stands still.</summary>
public class HomeTimeManager : ManagerBase
{
    /// <summary>Scripts may hold it as well.</summary>
    public int m_pauseCounter;

    public bool IsPause => IsStop || m_pauseCounter > 0;

    public bool IsStop => Clock.Scale == 0;
}
